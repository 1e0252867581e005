import { speakInBrowser, stopSpeech } from './browserSpeech.web';
import type { DeviceVoice } from './deviceVoice';

/** What browsers call our languages, where that is not the code itself. */
const TAGS: Record<string, string> = { kr: 'ko', yue: 'yue|zh[-_]HK' };

const browserVoice: DeviceVoice = {
  speak: async (text, code, rate) =>
    (await speakInBrowser(text, new RegExp(`^(${TAGS[code] ?? code})\\b`, 'i'), rate)) !== null,
  stop: stopSpeech,
};

export const deviceVoice = (): DeviceVoice | null => ('speechSynthesis' in globalThis ? browserVoice : null);
