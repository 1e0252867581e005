import type { View } from 'react-native';
import { createScreenContext } from '../../../ui/layers/createScreenContext';

/** Scrolls a part of the exam into sight that may lie under the bar at the bottom. */
export const RevealContext = createScreenContext<((part: View) => void) | undefined>(undefined);
