import type { ComponentType } from 'react';
import type { AllRoutes } from './routes';

/** Fetches a screen's code. It runs when the route is opened for the first time, or shortly before. */
export type ScreenLoader = () => Promise<ComponentType<never>>;

/**
 * What a feature registers: the routes that it draws, each with its loader. `src/app` gathers the records of all
 * features; a route that nobody draws yet shows a page that says so.
 */
export type ScreenLoaders = { [Route in keyof AllRoutes]?: ScreenLoader };

/** The routes that have a screen, told by the app: a button that would lead to an empty page is not drawn. */
export const drawnRoutes = new Set<string>();
