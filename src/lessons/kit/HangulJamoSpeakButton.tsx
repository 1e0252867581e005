import type { HangulPlaybackRole } from '../speech/hangulKeys';
import { speakHangulJamo } from '../speech/speakHangul';
import { SmallSpeaker } from './SmallSpeaker';

interface Props {
  glyph: string;
  role?: HangulPlaybackRole;
  color: string;
  size?: number;
}

/** Plays a Korean letter. */
export function HangulJamoSpeakButton({ glyph, role, ...look }: Props) {
  return glyph ? <SmallSpeaker {...look} onPress={() => speakHangulJamo(glyph, role)} /> : null;
}
