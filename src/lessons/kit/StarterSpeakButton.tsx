import { playClip } from '../speech/speakHangul';
import { speakStarter } from '../speech/speakStarter';
import { SmallSpeaker } from './SmallSpeaker';

interface Props {
  text: string;
  lang?: string;
  color: string;
  size?: number;
  /** The text of a built-in clip, which no voice replaces. */
  audioKey?: string;
}

/** Speaks a text of a course. */
export function StarterSpeakButton({ text, lang, audioKey, ...look }: Props) {
  const speak = () => (audioKey ? void playClip(audioKey) : speakStarter(text, lang));
  return text ? <SmallSpeaker {...look} onPress={speak} /> : null;
}
