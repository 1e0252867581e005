import type { QueryClient, QueryKey } from '@tanstack/react-query';

/** Marks every answer under these beginnings stale; what a screen shows right now is asked for again at once. */
export function markStale(client: QueryClient, ...prefixes: QueryKey[]): void {
  for (const queryKey of prefixes) void client.invalidateQueries({ queryKey });
}
