import { useEffect, useRef, useState } from 'react';
import type { StarterLetter } from '../../../courses/starter/letters/letterRecords';
import { speakHangulJamo, speakHangulOfflineFirst } from '../../../lessons/speech/speakHangul';
import { isKoreanStarterLanguage, speakStarter } from '../../../lessons/speech/speakStarter';

const SHOWN_MS = 900;

/** Speaks letters and words, and knows for a moment which one. */
export function useChartSpeech(ttsLang: string) {
  const [speaking, setSpeaking] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function show(text: string): void {
    setSpeaking(text);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setSpeaking(''), SHOWN_MS);
  }
  const isKorean = isKoreanStarterLanguage(ttsLang);
  return {
    speaking,
    speakLetter({ main, speakText }: StarterLetter): void {
      show(main);
      if (isKorean) speakHangulJamo(main, 'letter');
      else speakStarter(speakText || main, ttsLang);
    },
    speakWord(word: string): void {
      show(word);
      // The first examples of a letter are syllables, which have clips.
      if (isKorean) speakHangulOfflineFirst(word);
      else speakStarter(word, ttsLang);
    },
  };
}
