import { speakHangulOfflineFirst } from '../speech/speakHangul';
import { isKoreanStarterLanguage, speakStarter } from '../speech/speakStarter';
import { SmallSpeaker } from './SmallSpeaker';

interface Props {
  text: string;
  lang?: string;
  color: string;
  size?: number;
}

/** Speaks an example word of a letter; a Korean syllable has a clip. */
export function HangulWordSpeakButton({ text, lang, ...look }: Props) {
  const speak = () =>
    isKoreanStarterLanguage(lang) ? speakHangulOfflineFirst(text) : speakStarter(text, lang);
  return text ? <SmallSpeaker {...look} onPress={speak} /> : null;
}
