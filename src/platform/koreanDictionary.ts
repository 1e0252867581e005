import { hostModule } from './hostModule';

export interface KoreanDictionary {
  /** One JSON object from Chinese course text to English text. */
  loadEnglish(): Promise<string>;
}

export const koreanDictionary = (): KoreanDictionary | null =>
  hostModule<KoreanDictionary>('KoreanDictionary');
