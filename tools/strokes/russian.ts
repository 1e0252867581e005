import { type Line, type Point, pick, type Random, seeded } from './hand';
import { alphabet, singleLines } from './letters';
import { russianTeachers } from './russianHands';
import { joinedRussian, printedRussian } from './russianStrokes';
import type { Script } from './samples';
import { kanjiVG } from './strokeData';

/** Letters that are printed like Latin ones. */
const LIKE_LATIN: Record<string, string> = {
  а: 'a',
  в: 'B',
  е: 'e',
  к: 'K',
  м: 'M',
  н: 'H',
  о: 'o',
  р: 'p',
  с: 'c',
  т: 'T',
  у: 'y',
  х: 'x',
  Е: 'E',
  Т: 'T',
};

/** Joined letters begin and end with longer or shorter hooks, towards their neighbours. */
function withHooks(lines: Line[], random: Random): Line[] {
  const [first = [], ...others] = lines;
  const [startX, startY] = first[0] as Point;
  const entry: Line = random() < 0.4 ? [[startX - 6 - 18 * random(), startY + 36 * random()]] : [];
  const begun = [[...entry, ...first], ...others];
  const last = begun.at(-1) as Line;
  const [endX, endY] = last.at(-1) as Point;
  // Only what ends farthest to the right ends with a hook.
  const hasHook = endX === Math.max(...last.map(([x]) => x));
  const change = hasHook ? random() : 1;
  if (change < 0.3) return [...begun.slice(0, -1), [...last, [endX + 14 * random(), endY - 30 * random()]]];
  const shorter = last.slice(0, -Math.floor(2 + 6 * random()));
  return change < 0.6 && shorter.length > 4 ? [...begun.slice(0, -1), shorter] : begun;
}

const VARIANTS = 60;

export function russian(people = russianTeachers(), peoplesShare = 0.3): Script {
  const single = singleLines();
  const random = seeded(1);
  /** Small letters are written in as many ways as the Latin ones: а with one bowl, or with a roof. */
  const likeLatin = (letter: string) => {
    const fonts = letter === letter.toLowerCase() ? single.map((font) => font.get(letter)) : [];
    return [kanjiVG(letter), ...fonts].filter((lines) => lines != null);
  };
  return alphabet(
    'абвгдеёжзийклмнопрстуфхцчшщъыьэюяАБЕЁ',
    'вгджзийклмнопрстуфхцчшщъыьэюя',
    'russian',
    (char) => {
      const latin = LIKE_LATIN[char];
      const printed = latin ? likeLatin(latin) : printedRussian(char);
      const joined = joinedRussian(char);
      if (joined.length === 0) return printed;
      // As many of the one kind as of the other.
      return Array.from({ length: VARIANTS }, (_, i) =>
        i % 2 ? pick(printed, random) : withHooks(pick(joined, random), random),
      );
    },
    people,
    peoplesShare,
  );
}
