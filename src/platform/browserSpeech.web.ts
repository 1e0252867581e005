/** Chromium fills its list of voices a moment after the first question. */
function voiceOf(language: RegExp): Promise<SpeechSynthesisVoice | undefined> {
  const find = () => speechSynthesis.getVoices().find((voice) => language.test(voice.lang));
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

/** Resolves when the speech has ended, to false if it was stopped; to null when no voice speaks the language. */
export async function speakInBrowser(text: string, language: RegExp, rate: number): Promise<boolean | null> {
  const voice = await voiceOf(language);
  if (!voice) return null;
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
}
