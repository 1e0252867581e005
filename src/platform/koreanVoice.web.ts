import { speakInBrowser, stopSpeech } from './browserSpeech.web';
import type { KoreanVoice } from './koreanVoice';

const browserVoice: KoreanVoice = {
  async speak(text, rate) {
    const spoken = await speakInBrowser(text, /^ko\b/i, rate);
    if (spoken !== null) return spoken;
    throw Object.assign(new Error('No Korean voice in this browser'), { code: 'E_SUNHI_MISSING' });
  },
  stop: stopSpeech,
  // The browser reports no progress, and an invented one would mislead.
  progress: async () => ({ position: 0, duration: 0 }),
};

export const koreanVoice = (): KoreanVoice | null => ('speechSynthesis' in globalThis ? browserVoice : null);
