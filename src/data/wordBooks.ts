// Written by `npm run content`.
export const wordBooks = {
  ja: () => import('./ja/words/files'),
  en: () => import('./en/words/files'),
  kr: () => import('./kr/words/files'),
  th: () => import('./th/words/files'),
  es: () => import('./es/words/files'),
  yue: () => import('./yue/words/files'),
  fr: () => import('./fr/words/files'),
  de: () => import('./de/words/files'),
  ru: () => import('./ru/words/files'),
  vi: () => import('./vi/words/files'),
};
