import { expect, test } from 'vitest';
import { HANDWRITING_WORDS } from './glyphs';
import { handwritingWindows, handwritingWord } from './handwriting';
import { koreanSample } from './koreanSample';
import { pointAt } from './stroke';
import { LEARN, learnFingerTrack, RECALL, recallFingerTrack } from './writingTracks';

/** The middle of the finger at a position of the loop, on the writing box. */
function fingerAt(
  track: ReturnType<typeof learnFingerTrack>,
  [left, top]: readonly number[],
  position: number,
) {
  const after = track.findIndex(([at]) => at >= position);
  const [to, from] = [track[after], track[Math.max(after - 1, 0)]];
  if (!to || !from) throw new Error('beyond the track');
  const share = to[0] === from[0] ? 1 : (position - from[0]) / (to[0] - from[0]);
  const at = (axis: 1 | 2) => from[axis] + (to[axis] - from[axis]) * share + 18;
  return [at(1) - (left ?? 0), at(2) - (top ?? 0)] as const;
}

test.each([...Object.keys(HANDWRITING_WORDS), '안녕'])(
  'the finger stays on the pen that writes %s',
  (word) => {
    const layout = handwritingWord(word) ?? koreanSample();
    for (const [scene, track] of [
      [LEARN, learnFingerTrack(word)],
      [RECALL, recallFingerTrack(word)],
    ] as const) {
      const positions = track.map(([position]) => position);
      expect(positions).toEqual([...positions].sort((a, b) => a - b));
      for (const [at, [from, to]] of handwritingWindows(layout, scene.start, scene.end).entries()) {
        for (const share of [0.01, 0.3, 0.55, 0.8, 0.99]) {
          const [x, y] = pointAt(layout.strokes[at]?.points ?? [], share);
          const finger = fingerAt(track, scene.box, from + (to - from) * share);
          expect(Math.hypot(finger[0] - x, finger[1] - y)).toBeLessThan(6);
        }
      }
    }
  },
);
