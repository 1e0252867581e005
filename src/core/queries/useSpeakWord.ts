import { useCallback } from 'react';
import { unwrap } from '../api/apiClient';
import { classroomApi } from '../endpoints/classroomApi';
import { useLearner } from '../learner';
import { getLearningLanguage } from '../learningLanguage';
import { speakKorean, tryPlayAudioUrl } from '../sound/audio';
import { nextSound } from '../sound/nextSound';
import { playRecordedText } from '../sound/recordedText';
import type { Explain } from '../sound/soundAlert';
import {
  isCantoneseSpeechLocale,
  isCurrentCantoneseAudioUrl,
  isKoreanSpeechLocale,
} from '../sound/speechLocale';

/**
 * Resolves to true when something was played, or when another word has taken its place; never rejects. Pass `silently`
 * where the learner has not pressed anything. The signal withdraws what has not started yet; without one of the caller's,
 * the next sound does.
 */
type SpeakWord = (
  wordId: string,
  audioUrl?: string,
  text?: string,
  explain?: Explain,
  signal?: AbortSignal,
) => Promise<boolean>;

async function playWordClip(url: string | undefined, signal: AbortSignal): Promise<boolean> {
  if (!url) return false;
  // Older Cantonese clips have another voice than everything around them.
  if (isCantoneseSpeechLocale(getLearningLanguage()) && !isCurrentCantoneseAudioUrl(url)) return false;
  return tryPlayAudioUrl(url, undefined, signal);
}

async function readWordAudio(wordId: string, guest: boolean) {
  try {
    return unwrap(
      await (guest ? classroomApi.getPublicWordAudio(wordId) : classroomApi.getWordAudio(wordId)),
    );
  } catch {
    return null;
  }
}

/** Speaks a word: Korean with the built-in voice, every other language with its clip or whatever else can say it. */
export function useSpeakWord(): SpeakWord {
  const guest = useLearner(({ status }) => status === 'guest');
  return useCallback(
    async (wordId, audioUrl, text, explain, signal = nextSound()) => {
      const korean = isKoreanSpeechLocale(getLearningLanguage());
      if (korean && text?.trim()) return speakKorean(text, undefined, explain, signal);
      if (!korean && (await playWordClip(audioUrl, signal))) return true;
      if (signal.aborted) return true;
      const audio = await readWordAudio(wordId, guest);
      if (signal.aborted) return true;
      if (korean) return speakKorean(audio?.word, undefined, explain, signal);
      if (await playWordClip(audio?.audioUrl, signal)) return true;
      const spelling = text || audio?.word;
      const isHeard = spelling && (await playRecordedText(spelling, undefined, undefined, explain, signal));
      return isHeard || signal.aborted;
    },
    [guest],
  );
}
