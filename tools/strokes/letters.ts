import { boundsOf, type Glyph, type Line, pick, type Random } from './hand';
import { type Person, teachers } from './people';
import type { Script } from './samples';
import { fontLetters, hersheyFont, inOnePiece, kanjiVG } from './strokeData';

const DOT: Line[] = [
  [
    [-5, -8],
    [5, 8],
  ],
];
/** The marks over and under letters, in a square of 100 about its middle. */
const MARKS: Record<string, { lines: Line[][]; place: 'over' | 'under' | 'beside' }> = {
  '\u0300': {
    place: 'over',
    lines: [
      [
        [
          [-30, -30],
          [25, 25],
        ],
      ],
    ],
  },
  '\u0301': {
    place: 'over',
    lines: [
      [
        [
          [30, -30],
          [-25, 25],
        ],
      ],
      [
        [
          [-25, 25],
          [30, -30],
        ],
      ],
    ],
  },
  '\u0302': {
    place: 'over',
    lines: [
      [
        [
          [-35, 25],
          [0, -25],
          [35, 25],
        ],
      ],
    ],
  },
  '\u0303': {
    place: 'over',
    lines: [
      [
        [
          [-45, 12],
          [-25, -14],
          [0, 0],
          [25, 14],
          [45, -12],
        ],
      ],
    ],
  },
  '\u0306': {
    place: 'over',
    lines: [
      [
        [
          [-35, -22],
          [-18, 12],
          [0, 20],
          [18, 12],
          [35, -22],
        ],
      ],
    ],
  },
  '\u0308': {
    place: 'over',
    lines: [
      [
        [
          [-32, -10],
          [-28, 10],
        ],
        [
          [28, -10],
          [32, 10],
        ],
      ],
      [
        [
          [-36, 0],
          [-20, 4],
        ],
        [
          [24, 0],
          [38, 4],
        ],
      ],
    ],
  },
  '\u0309': {
    place: 'over',
    lines: [
      [
        [
          [-18, -25],
          [5, -35],
          [20, -20],
          [4, 0],
          [2, 22],
        ],
      ],
    ],
  },
  '\u0323': {
    place: 'under',
    lines: [
      DOT,
      [
        [
          [-7, 0],
          [7, 3],
        ],
      ],
    ],
  },
  '\u0327': {
    place: 'under',
    lines: [
      [
        [
          [0, -40],
          [-4, -12],
          [22, 4],
          [12, 26],
          [-20, 24],
        ],
      ],
    ],
  },
  '\u031b': {
    place: 'beside',
    lines: [
      [
        [
          [-14, 22],
          [14, 10],
          [12, -26],
        ],
      ],
    ],
  },
};

/** The dot of an i makes room for another mark. */
function withoutDot(lines: Line[], char: string): Line[] {
  if (char !== 'i') return lines;
  const { y } = boundsOf(lines);
  return lines.filter((line) => boundsOf([line]).y + boundsOf([line]).height / 2 > y);
}

/** A letter with its marks, each a part that a hurried hand puts somewhere near its place. */
function withMarks(base: Line[], marks: string[], random: Random): Line[][] {
  const letter = boundsOf(base);
  const size = Math.max(letter.width, letter.height);
  let over = letter.y - letter.height / 2;
  const parts = [base];
  for (const mark of marks) {
    const found = MARKS[mark];
    if (!found) continue;
    const scale = (size * (0.3 + random() * 0.25)) / 75;
    const gap = size * (0.12 + random() * 0.2);
    let [x, y] = [letter.x, 0];
    if (found.place === 'over') {
      y = over - gap;
      over = y - 25 * scale;
    } else if (found.place === 'under')
      y = letter.y + letter.height / 2 + (mark === '\u0327' ? 35 * scale : gap);
    else [x, y] = [letter.x + letter.width / 2 + 8 * scale, letter.y - letter.height / 2 + 12 * scale];
    parts.push(
      pick(found.lines, random).map((line) => line.map(([dx, dy]) => [x + dx * scale, y + dy * scale])),
    );
  }
  return parts;
}

const SINGLE_LINES = [
  'EMSReadability',
  'EMSTech',
  'EMSOsmotron',
  'EMSFelix',
  'EMSNixish',
  'EMSElfin',
  'EMSAllure',
  'HersheySans1',
  'HersheyScript1',
];
/** The fonts in which a letter is drawn with single lines. */
export const singleLines = () => SINGLE_LINES.map(hersheyFont);

/** Letters with the same shape in both cases are one answer: their small form. */
export function alphabet(
  letters: string,
  sameInBothCases: string,
  fonts: string,
  stroked: (char: string) => Line[][],
  /** Real hands, and the share of letters that are written after theirs. */
  people: Person[] = [],
  peoplesShare = 0,
): Script {
  const answers = [...letters];
  const places = new Map(answers.map((char, i) => [char, i + 1]));
  const written = fontLetters(fonts);
  const drawings = new Map<string, { stroked: Line[][]; written: Line[][] }>();
  const drawingsOf = (char: string) => {
    let found = drawings.get(char);
    if (!found) {
      found = { stroked: stroked(char), written: written.get(char) ?? [] };
      drawings.set(char, found);
    }
    return found;
  };
  return {
    heads: [answers.length + 1],
    answers,
    // Plain letters are most of what is written.
    chars: answers.flatMap((char) => Array<string>(/[a-z]/i.test(char) ? 6 : 1).fill(char)),
    label: (char) => [places.get(char) ?? 0],
    glyph(char: string, random: Random): Glyph {
      const [plain = '', ...marks] = char === 'đ' ? ['đ'] : [...char.normalize('NFD')];
      const own = random() < peoplesShare ? pick(people, random).get(plain) : undefined;
      if (own) {
        const parts = withMarks(withoutDot(own, marks.length > 0 ? plain : ''), marks, random);
        return { parts, whole: random() < 0.5 };
      }
      const whole = drawingsOf(char).written;
      if (marks.length > 0 && whole.length > 0 && random() < 0.4) return inOnePiece(whole, random);
      const large = sameInBothCases.includes(plain) && random() < 0.3;
      const base = drawingsOf(large ? plain.toUpperCase() : plain);
      const useStrokes = base.stroked.length > 0 && (base.written.length === 0 || random() < 0.5);
      const lines = pick(useStrokes ? base.stroked : base.written, random);
      if (marks.length > 0)
        return { parts: withMarks(withoutDot(lines, plain), marks, random), whole: !useStrokes };
      return useStrokes ? { parts: lines.map((line) => [line]) } : { parts: [lines], whole: true };
    },
  };
}

const PLAIN = 'ABDEFGHIJLMNQRTYabcdefghijklmnopqrstuvwxyz23456789';
const EUROPEAN = 'áéíóúüñàâæçèêëîïôœùûÿäößÄÀÁÂÉÈÊ';
const VIETNAMESE = 'ăâđêôơưấầẩẫậắằẳẵặếềểễệốồổỗộớờởỡợứừửữựảãạẻẽẹỉĩịỏõọủũụỳýỷỹỵìò';

export function latin(people = teachers('latin'), peoplesShare = 0.35): Script {
  const single = singleLines();
  const stroked = (char: string) => {
    const own = kanjiVG(char);
    const fonts = single.map((font) => font.get(char)).filter((lines) => lines !== undefined);
    return own ? [own, own, own, ...fonts] : fonts;
  };
  const letters = [...new Set(PLAIN + EUROPEAN + VIETNAMESE)].join('');
  return alphabet(letters, 'copsuvwxzk', 'latin', stroked, people, peoplesShare);
}
