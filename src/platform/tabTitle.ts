/** A phone has no tab whose title could name the page. */
export const nameApp = (_name: string): void => {};
export const namePage = (_name: string | undefined): void => {};
