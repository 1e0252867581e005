// Written by `npm run content`.
export const wordBooks = {
  ja: () => import('./ja/starter/files'),
  en: () => import('./en/starter/files'),
  kr: () => import('./kr/starter/files'),
  th: () => import('./th/starter/files'),
};
