import { useState } from 'react';

/** What a sheet was opened for. It goes on showing that while it slides away, so that it is not empty. */
export function useLastOpened<T extends object | string>(opened: T | null | undefined): T | undefined {
  const [last, setLast] = useState(opened ?? undefined);
  if (opened && opened !== last) setLast(opened);
  return opened ?? last;
}
