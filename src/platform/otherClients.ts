/** A phone has only one client. */
export const startOthersAnew = (): void => {};

export const followOthers = (): (() => void) => () => {};

export const onStoredElsewhere =
  (_listener: (key: string) => void): (() => void) =>
  () => {};
