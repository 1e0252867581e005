/** The voice of current Cantonese clips; older clips spoke with another one and are skipped. */
export const CANTONESE_AUDIO_REVISION = 'edge-zh-hk-hiumaan-v1';

const KOREAN = new Set(['kr', 'ko', 'ko-kr', 'kr-kr']);
const CANTONESE = new Set(['yue', 'cantonese', 'zh-yue', 'zh-hk']);

export const normalLocale = (code?: string | null): string =>
  (code ?? '').trim().toLowerCase().replaceAll('_', '-');

export const isKoreanSpeechLocale = (code?: string | null): boolean => KOREAN.has(normalLocale(code));

export const isCantoneseSpeechLocale = (code?: string | null): boolean => CANTONESE.has(normalLocale(code));

export const isCurrentCantoneseAudioUrl = (url?: string | null): boolean =>
  Boolean(url?.includes(`-${CANTONESE_AUDIO_REVISION}.`));
