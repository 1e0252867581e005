import { THAI_BASES, THAI_TONES, THAI_VOWELS } from '../../server/recognition/thaiSigns';
import { boundsOf, type Glyph, type Line, pick, type Random } from './hand';
import type { Script } from './samples';
import { fontLetters } from './strokeData';

const TAKES_MARKS = THAI_BASES.filter((char) => char >= 'ก' && char <= 'ฮ' && char !== 'ฤ');

const isUnder = (mark: string) => 'ุู'.includes(mark);

/** Lines of about the given width whose middle lies at a point. */
function fitted(lines: Line[], width: number, x: number, y: number): Line[] {
  const bounds = boundsOf(lines);
  const scale = width / Math.max(bounds.width, bounds.height * 0.6, 1);
  return lines.map((line) =>
    line.map(([px, py]) => [x + (px - bounds.x) * scale, y + (py - bounds.y) * scale]),
  );
}

/** Letters that are others with a short tail at their upper right, which is easily written too small to be seen. */
const TAILED: Record<string, string> = { ส: 'ล', ศ: 'ค' };

function withTail(letter: Line[], random: Random): Line[] {
  const { x, y, width, height } = boundsOf(letter);
  const [right, top] = [x + width / 2, y - height / 2];
  const length = width * (0.12 + random() * 0.2);
  const [startX, startY] = [
    right - width * (0.02 + random() * 0.15),
    top + height * (0.05 + random() * 0.15),
  ];
  return [
    ...letter,
    [
      [startX, startY],
      [startX + length, startY - length * (0.5 + random() * 0.7)],
    ],
  ];
}

/** The letters of a text with their marks; the ring of an am belongs to the letter before, under its tone. */
const clusters = (text: string): string[] => text.replace(/([่-๋]?)ำ/g, 'ํ$1า').match(/.[ัิ-ฺ็-๎]*/gu) ?? [];

/** A letter of the line with the marks over and under it, as learners pile them up. */
export function thai(): Script {
  const written = fontLetters('thai');
  const draw = (char: string, random: Random): Line[] => {
    const plain = random() < 0.3 ? TAILED[char] : undefined;
    return plain ? withTail(draw(plain, random), random) : pick(written.get(char) ?? [], random);
  };
  // A consonant stands alone as often as with marks.
  const piles = TAKES_MARKS.flatMap((base) => [
    ...Array<string>(30).fill(base),
    ...THAI_VOWELS.flatMap((vowel) => [
      base + vowel,
      ...THAI_TONES.slice(0, 2).map((tone) => base + vowel + tone),
    ]),
    ...THAI_TONES.flatMap((tone) => [base + tone, base + tone]),
  ]);
  const others = THAI_BASES.filter((char) => !TAKES_MARKS.includes(char));
  // Marks alone too: the server looks at them once more without the letter, when they can be told apart.
  const marks = [
    ...[...THAI_VOWELS, ...THAI_TONES].flatMap((mark) => Array<string>(80).fill(mark)),
    ...THAI_VOWELS.filter((vowel) => !isUnder(vowel)).flatMap((vowel) =>
      THAI_TONES.flatMap((tone) => Array<string>(12).fill(vowel + tone)),
    ),
  ];

  return {
    split: clusters,
    heads: [THAI_BASES.length + 1, THAI_VOWELS.length + 1, THAI_TONES.length + 1],
    chars: [...piles, ...marks, ...others.flatMap((char) => Array<string>(40).fill(char))],
    label(cluster) {
      const signs = [...cluster];
      const place = (list: string[]) => list.findIndex((sign) => signs.includes(sign)) + 1;
      return [place(THAI_BASES), place(THAI_VOWELS), place(THAI_TONES)];
    },
    glyph(cluster: string, random: Random): Glyph {
      const signs = [...cluster];
      const base = THAI_BASES.includes(signs[0] ?? '') ? signs.shift() : undefined;
      const letter = draw(base ?? 'ก', random);
      const { x, y, width, height } = boundsOf(letter);
      const parts = base ? [letter] : [];
      let top = y - height / 2;
      for (const mark of signs) {
        const under = isUnder(mark);
        // Learners write the marks as small as they see them.
        const size = width * (0.16 + random() * 0.45) * (THAI_TONES.includes(mark) ? 0.75 : 1);
        const gap = height * (0.08 + random() * 0.15);
        const across = x + width * (random() * 0.55 - 0.05);
        const drawn = fitted(draw(mark, random), size, across, 0);
        const tall = boundsOf(drawn).height;
        const at = under ? y + height / 2 + gap + tall / 2 : top - gap - tall / 2;
        parts.push(drawn.map((line) => line.map(([px, py]) => [px, py + at])));
        if (!under) top = at - tall / 2;
      }
      return { parts, whole: true };
    },
  };
}
