import type { Answer } from './call';

/** By method and path, such as "GET /api/book/{id}". */
export type Routes = Record<string, Answer>;

export interface Match {
  answer: Answer;
  /** The parts of the path that the route names in braces. */
  params: Record<string, string>;
}

const toPattern = (route: string) => new RegExp(`^${route.replace(/\{(\w+)\}/g, '(?<$1>[^/]+)')}$`);

export function createRouter(routes: Routes): (method: string, path: string) => Match | undefined {
  const open = Object.entries(routes)
    .filter(([route]) => route.includes('{'))
    .map(([route, answer]) => ({ pattern: toPattern(route), answer }));

  return (method, path) => {
    const wanted = `${method} ${path}`;
    const exact = Object.hasOwn(routes, wanted) ? routes[wanted] : undefined;
    if (exact) return { answer: exact, params: {} };
    for (const { pattern, answer } of open) {
      const found = pattern.exec(wanted);
      if (found) return { answer, params: decode(found.groups ?? {}) };
    }
    return undefined;
  };
}

const decode = (params: Record<string, string>) =>
  Object.fromEntries(Object.entries(params).map(([name, text]) => [name, decodeURIComponent(text)]));
