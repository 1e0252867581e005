import type { StarterLetter } from '../../../courses/starter/letters/letterRecords';
import { HangulJamoSpeakButton } from '../../../lessons/kit/HangulJamoSpeakButton';
import { StarterSpeakButton } from '../../../lessons/kit/StarterSpeakButton';
import { isKoreanStarterLanguage } from '../../../lessons/speech/speakStarter';

interface Props {
  letter: Pick<StarterLetter, 'main' | 'speakText' | 'tags'>;
  ttsLang: string;
  color: string;
  size?: number;
}

/** Speaks a letter. A Korean one is played from its clips, since a voice would read its name. */
export function LetterSpeakButton({ letter: { main, speakText, tags }, ttsLang, ...look }: Props) {
  if (!isKoreanStarterLanguage(ttsLang)) {
    return <StarterSpeakButton text={speakText || main} lang={ttsLang} {...look} />;
  }
  const isFinal = tags?.some((tag) => tag.includes('받침'));
  return <HangulJamoSpeakButton glyph={main} role={isFinal ? 'letter' : 'lesson'} {...look} />;
}
