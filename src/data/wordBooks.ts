// Written by `npm run content`.
export const wordBooks = {
  ja: () => import('./ja/starter/files'),
  en: () => import('./en/starter/files'),
  kr: () => import('./kr/starter/files'),
  th: () => import('./th/starter/files'),
  es: () => import('./es/starter/files'),
  yue: () => import('./yue/starter/files'),
  fr: () => import('./fr/starter/files'),
  de: () => import('./de/starter/files'),
  ru: () => import('./ru/starter/files'),
  vi: () => import('./vi/starter/files'),
};
