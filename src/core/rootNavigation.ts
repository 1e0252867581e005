import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootRoutes } from './routes';

/** Navigates from code that stands outside the screens. Ask `isReady()` first. */
export const rootNavigationRef = createNavigationContainerRef<RootRoutes>();
