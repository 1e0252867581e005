import type { KoreanVoice } from './koreanVoice';

const missing = () =>
  Object.assign(new Error('No Korean voice in this browser'), { code: 'E_SUNHI_MISSING' });

/** Chromium fills its list of voices a moment after the first question. */
function koreanVoices(): Promise<SpeechSynthesisVoice | undefined> {
  const find = () => speechSynthesis.getVoices().find((voice) => /^ko\b/i.test(voice.lang));
  const found = find();
  if (found || speechSynthesis.getVoices().length > 0) return Promise.resolve(found);
  return new Promise((resolve) => {
    const done = () => {
      clearTimeout(timer);
      resolve(find());
    };
    const timer = setTimeout(done, 500);
    speechSynthesis.addEventListener('voiceschanged', done, { once: true });
  });
}

const browserVoice: KoreanVoice = {
  async speak(text, rate) {
    const voice = await koreanVoices();
    if (!voice) throw missing();
    speechSynthesis.cancel();
    const utterance = new SpeechSynthesisUtterance(text);
    utterance.voice = voice;
    utterance.lang = voice.lang;
    utterance.rate = rate;
    return new Promise((resolve, reject) => {
      utterance.onend = () => resolve(true);
      // Stopped, or not allowed before the first press: that is no failure of the voice.
      utterance.onerror = ({ error }) =>
        /^(canceled|interrupted|not-allowed)$/.test(error) ? resolve(false) : reject(new Error(error));
      speechSynthesis.speak(utterance);
    });
  },
  stop: () => speechSynthesis.cancel(),
  // The browser tells no progress, and an invented one would move a bar that means nothing.
  progress: async () => ({ position: 0, duration: 0 }),
};

export const koreanVoice = (): KoreanVoice | null => ('speechSynthesis' in globalThis ? browserVoice : null);
