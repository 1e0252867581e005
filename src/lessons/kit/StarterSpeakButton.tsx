import { speakStarter } from '../speech/speakStarter';
import { SmallSpeaker } from './SmallSpeaker';

interface Props {
  text: string;
  lang?: string;
  color: string;
  size?: number;
}

/** Speaks a text of a course. */
export function StarterSpeakButton({ text, lang, ...look }: Props) {
  return text ? <SmallSpeaker {...look} onPress={() => speakStarter(text, lang)} /> : null;
}
