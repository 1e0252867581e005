const PATIENCE = 5000;
/** No voice takes longer for a character, not even a slow one. */
const LONGEST_CHARACTER = 500;

let latest = new AbortController();

/** Also ends the caller's wait: not every browser reports speech that was cancelled. */
export function stopSpeech(): void {
  latest.abort();
  speechSynthesis.cancel();
}

/** Some browsers have no voice at all, which need not be waited for twice. */
let hasWaited = false;

/** Chromium fills its list of voices a moment after the first question. */
function voiceOf(language: RegExp): Promise<SpeechSynthesisVoice | undefined> {
  const find = () => speechSynthesis.getVoices().find((voice) => language.test(voice.lang));
  const found = find();
  if (found || hasWaited || speechSynthesis.getVoices().length > 0) return Promise.resolve(found);
  return new Promise((resolve) => {
    const done = () => {
      clearTimeout(timer);
      hasWaited = true;
      resolve(find());
    };
    const timer = setTimeout(done, 500);
    speechSynthesis.addEventListener('voiceschanged', done, { once: true });
  });
}

/**
 * Resolves when the speech has ended, to false if it was stopped; to null when no voice speaks the language. Rejects when
 * the voice fails or does not begin. Browsers forget to tell of a beginning or an end, so neither is waited for without limit.
 */
export async function speakInBrowser(text: string, language: RegExp, rate: number): Promise<boolean | null> {
  stopSpeech();
  const own = new AbortController();
  latest = own;
  const voice = await voiceOf(language);
  // Another text has been asked for, whoever will speak it.
  if (own.signal.aborted) return false;
  if (!voice) return null;
  const utterance = new SpeechSynthesisUtterance(text);
  utterance.voice = voice;
  utterance.lang = voice.lang;
  utterance.rate = rate;
  let limit: ReturnType<typeof setTimeout> | undefined;
  const spoken = new Promise<boolean>((resolve, reject) => {
    own.signal.addEventListener('abort', () => resolve(false));
    limit = setTimeout(() => {
      reject(new Error('The voice did not begin'));
      speechSynthesis.cancel();
    }, PATIENCE);
    utterance.onstart = () => {
      clearTimeout(limit);
      limit = setTimeout(() => resolve(true), PATIENCE + (text.length * LONGEST_CHARACTER) / rate);
    };
    utterance.onend = () => resolve(true);
    // Stopped, or not allowed before the first press: the voice itself has not failed.
    utterance.onerror = ({ error }) =>
      /^(canceled|interrupted|not-allowed)$/.test(error) ? resolve(false) : reject(new Error(error));
    speechSynthesis.speak(utterance);
  });
  return spoken.finally(() => {
    clearTimeout(limit);
    // Otherwise a late start would set a new limit.
    utterance.onstart = null;
  });
}
