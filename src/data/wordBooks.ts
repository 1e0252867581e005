// Written by `npm run content`.
export const wordBooks = {
  kr: () => import('./kr/starter/files'),
};
