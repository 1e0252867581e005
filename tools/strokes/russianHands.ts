import type { Line } from './hand';
import { inPlaceOf, type Person, strangers, teachers } from './people';
import { fontHands } from './strokeData';

type Part = [letter: string, left: number, top: number, width: number, height: number];

/** The Latin letters that a Russian one looks like by hand: one, or several in a square of 100. "-" is a dash. */
const UPRIGHT: Record<string, string | Part[]> = {
  а: 'a',
  г: 'r',
  д: 'g',
  е: 'e',
  ж: [
    ['x', 20, 30, 60, 50],
    ['l', 50, 28, 0, 54],
  ],
  и: 'u',
  к: 'k',
  н: [
    ['l', 30, 30, 0, 50],
    ['-', 30, 54, 36, 0],
    ['l', 66, 30, 0, 50],
  ],
  о: 'o',
  п: 'n',
  р: 'p',
  с: 'c',
  т: 'm',
  у: 'y',
  ф: [
    ['o', 26, 30, 50, 50],
    ['l', 50, 5, 0, 115],
  ],
  х: 'x',
  ш: 'w',
  ы: [
    ['b', 24, 30, 30, 50],
    ['l', 70, 30, 0, 50],
  ],
  ь: 'b',
  ю: [
    ['l', 20, 30, 0, 50],
    ['-', 20, 55, 20, 0],
    ['o', 40, 30, 40, 50],
  ],
};
/** The same for Latin letters that stand on their heads. */
const TURNED: typeof UPRIGHT = {
  и: 'n',
  л: 'v',
  м: 'w',
  п: 'u',
  ч: 'h',
  ш: 'm',
  э: [
    ['c', 30, 30, 40, 50],
    ['-', 42, 55, 28, 0],
  ],
};

const DASH: Line[] = [
  [
    [0, 0],
    [1, 0],
  ],
];
const turned = (lines: Line[]) => lines.map((line) => line.map(([x, y]): Line[number] => [-x, -y]));

function inRussian(person: Person, looks: typeof UPRIGHT, seen = (lines: Line[]) => lines): Person {
  const drawn = (letter: string) => (letter === '-' ? DASH : seen(person.get(letter) ?? []));
  const place = ([letter, left, top, width, height]: Part) => {
    const corners: Line = [
      [left, top],
      [left + width, top + height],
    ];
    return inPlaceOf([corners], drawn(letter));
  };
  return new Map(
    Object.entries(looks).map(([char, look]) => [
      char,
      typeof look === 'string' ? drawn(look) : look.flatMap(place),
    ]),
  );
}

/** Two Russian hands of somebody who has drawn the Latin letters: some letters can be had from two of them. */
function handsOf(person: Person): [Person, Person] {
  const upright = inRussian(person, UPRIGHT);
  const onTheirHeads = inRussian(person, TURNED, turned);
  return [new Map([...onTheirHeads, ...upright]), new Map([...upright, ...onTheirHeads])];
}

export const russianTeachers = (): Person[] => teachers('latin').flatMap(handsOf);

/** People from whom nothing was learned. The few letters that no Latin one looks like are those of fonts kept apart. */
export function russianStrangers(): Person[] {
  const fonts = fontHands('russian-strangers');
  return strangers('latin').map((person, i) => new Map([...(fonts[i] ?? []), ...handsOf(person)[0]]));
}
