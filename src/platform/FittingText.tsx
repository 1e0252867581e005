import type { ComponentType } from 'react';
import { Text, type TextProps } from 'react-native';

/** The phone shrinks text by itself where `adjustsFontSizeToFit` is set. */
export const FittingText: ComponentType<TextProps> = Text;
