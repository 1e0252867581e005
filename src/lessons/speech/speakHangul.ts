import { ownText } from '../../core/ownText';
import { playStarterAsset, speakKorean } from '../../core/sound/audio';
import { type Explain, silentBecause } from '../../core/sound/soundAlert';
import {
  type HangulPlaybackRole,
  hangulJamoPlaybackKeys,
  isBundledHangulStarterAsset,
  resolveStarterAudioAsset,
} from './hangulKeys';

const noClip = (explain: Explain) =>
  explain(ownText('该内容暂无发音资源', 'There is no recording of this yet'));

/** Plays the clip of a text, and nothing in its place. */
export const playClip = async (text: string): Promise<boolean> =>
  (await playStarterAsset(resolveStarterAudioAsset(text))) || noClip(silentBecause);

/** Plays a letter from its clips: a voice would read its name. Resolves to whether it was heard. */
export async function speakHangulJamoAsync(
  glyph: string,
  role: HangulPlaybackRole = 'letter',
  explain: Explain = silentBecause,
): Promise<boolean> {
  const keys = hangulJamoPlaybackKeys(glyph, role);
  if (keys.length === 0) return false;
  const clips = new Set(keys.map(resolveStarterAudioAsset).filter(isBundledHangulStarterAsset));
  for (const clip of clips) if (await playStarterAsset(clip)) return true;
  return noClip(explain);
}

export const speakHangulJamo = (glyph: string, role?: HangulPlaybackRole): void =>
  void speakHangulJamoAsync(glyph, role);

/** Speaks Korean with its clip where there is one, else with the Korean voice; answers whether it was heard. */
export async function speakHangulOfflineFirstAsync(
  text: string,
  explain: Explain = silentBecause,
): Promise<boolean> {
  if (!text.trim()) return false;
  const clip = resolveStarterAudioAsset(text);
  return (clip !== null && (await playStarterAsset(clip))) || speakKorean(text, undefined, explain);
}

export const speakHangulOfflineFirst = (text: string): void => void speakHangulOfflineFirstAsync(text);
