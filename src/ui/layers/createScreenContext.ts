import { type Context, createContext } from 'react';

/** The contexts that reach into layers, which are drawn elsewhere than they are declared. */
export const carriedContexts: Context<unknown>[] = [];

/** For a context that belongs to a part of a screen: sheets opened there read it too. */
export function createScreenContext<T>(initial: T): Context<T> {
  const context = createContext(initial);
  carriedContexts.push(context as Context<unknown>);
  return context;
}
