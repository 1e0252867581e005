import { Text } from 'react-native';

/** The phone shrinks text that asks for it by itself. */
export const FittingText = Text;
