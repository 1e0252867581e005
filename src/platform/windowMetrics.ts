import { initialWindowMetrics } from 'react-native-safe-area-context';

/** The window and its safe area, known before anything is drawn. */
export const firstWindowMetrics = () => initialWindowMetrics;
