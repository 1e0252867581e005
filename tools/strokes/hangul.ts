import {
  HANGUL_FINALS,
  HANGUL_INITIALS,
  HANGUL_MEDIALS,
  splitSyllable,
} from '../../src/lang/korean/hangulLetters';
import { guideStrokePolyline } from '../../src/writing/guides/guideStroke';
import { koreanWritingGuideGroups } from '../../src/writing/guides/koreanGuide';
import { JAMO_PATHS } from '../../src/writing/strokes/jamoPaths';
import { letterUnits, pathPoints } from '../../src/writing/strokes/koreanStrokeScript';
import { type Glyph, type Line, pick, type Random } from './hand';
import { inPlaceOf, type Person } from './people';

/** Other ways in which people write the letters, in the same squares of 100. */
const HABITS: Record<string, string[][]> = {
  ㄱ: [['M15 20H82L60 88'], ['M15 22H80Q78 60 30 90'], ['M18 16H84Q84 50 70 88'], ['M12 24L84 16L76 90']],
  ㄴ: [['M20 12V72L90 60'], ['M22 12Q16 80 30 80Q60 82 90 70'], ['M30 10L16 78L90 80']],
  ㄷ: [
    ['M86 20H18V80H88'],
    ['M15 20H85', 'M18 20Q14 80 30 80Q60 82 88 74'],
    ['M15 14H85', 'M25 14V70L88 66'],
  ],
  ㄹ: [
    ['M15 16H85V50H15V84H88'],
    ['M18 18H80L22 50H80L20 82H88'],
    ['M20 18H78Q80 44 24 50Q90 46 78 66Q60 84 20 84H90'],
    ['M15 16H85V50', 'M15 50H85', 'M15 50Q12 84 30 84Q60 84 88 80'],
    ['M15 16H85V50H15', 'M15 50V84H88'],
  ],
  ㅁ: [
    ['M18 18V82H82V18H18'],
    ['M18 18V82', 'M18 18H82V82H18'],
    ['M18 18V82H82', 'M18 18H82V82'],
    ['M22 16Q14 60 22 82H78Q86 50 78 18H20'],
    ['M20 18L24 80L80 76L76 16L18 22'],
  ],
  ㅂ: [
    ['M20 12V86H80V12', 'M20 50H80'],
    ['M20 12V86', 'M20 50H80', 'M80 12V86H20'],
    ['M20 12V86', 'M80 12V86', 'M20 50H80L20 86H80'],
    ['M20 12V86', 'M56 12V80Q60 90 84 78Q92 50 56 54'],
    ['M22 12V80H78V12', 'M22 44H78'],
  ],
  ㅅ: [
    ['M52 12L12 88', 'M44 40L88 88'],
    ['M50 12Q46 60 12 88', 'M48 30L88 88'],
    ['M50 10L14 88', 'M50 10L88 88'],
    ['M12 88L50 12L88 88'],
  ],
  ㅇ: [
    ['M56 14Q10 12 14 52Q16 88 52 88Q90 86 86 48Q82 12 44 16'],
    ['O50 50 36'],
    ['M50 2L48 16', 'O50 52 34'],
  ],
  ㅈ: [
    ['M16 18H84', 'M50 18Q46 60 14 88', 'M48 46L88 88'],
    ['M16 18H82L16 88', 'M44 54L88 88'],
    ['M16 18H80Q60 60 14 86', 'M50 48Q64 76 88 84'],
    ['M14 18H84', 'M50 18L14 88', 'M50 18L88 88'],
  ],
  ㅊ: [
    ['M38 6H62', 'M16 28H82L16 90', 'M50 60L88 90'],
    ['M50 4V16', 'M16 28H84', 'M50 28Q46 66 14 90', 'M48 56L88 90'],
    ['M40 2L60 14', 'M16 28H82L16 90', 'M48 58L88 90'],
    ['M50 2V28', 'M16 28H84', 'M50 28L14 90', 'M50 28L88 90'],
    ['M52 0L48 32', 'M18 34L82 28', 'M50 32L16 90', 'M42 58L88 86'],
  ],
  ㅋ: [
    ['M15 18H82L60 88', 'M15 50H76'],
    ['M15 20H80Q78 60 30 90', 'M18 52L76 46'],
    ['M15 18H84Q84 60 72 90', 'M20 54H80'],
  ],
  ㅌ: [
    ['M15 16H85', 'M15 16V82H88', 'M15 48H85'],
    ['M86 16H16V82H88', 'M16 48H84'],
    ['M15 10H85', 'M18 32H84', 'M18 32V84H88'],
    ['M15 12H85', 'M50 12V34', 'M20 34H84', 'M20 34V84H88'],
  ],
  ㅍ: [
    ['M12 18H88', 'M34 18L40 82', 'M66 18L60 82', 'M8 82H92'],
    ['M12 18H88', 'M36 18V82', 'M64 18V82H8L92 80'],
    ['M12 20H88', 'M32 20Q44 50 34 80', 'M68 20Q56 50 66 80', 'M8 80H92'],
  ],
  ㅎ: [
    ['M38 4H62', 'M18 24H82', 'O50 64 22'],
    ['M40 2L60 12', 'M18 24H82', 'O50 62 24'],
    ['M50 2V24', 'M18 24H82', 'M52 36Q24 38 28 66Q32 90 54 88Q78 82 74 58Q70 38 46 40'],
    ['M50 2V14', 'M14 26H86', 'O50 68 20'],
    ['M54 0L50 36', 'M14 40L86 34', 'O50 70 20'],
  ],
  ㅏ: [
    ['M40 4V96', 'M40 44H84'],
    ['M46 4Q38 50 42 96', 'M40 52L86 46'],
    ['M40 4V96', 'M40 56L80 60'],
  ],
  ㅓ: [
    ['M16 44H60', 'M60 4V96'],
    ['M18 54L60 48', 'M62 4Q56 50 60 96'],
  ],
  ㅣ: [['M54 4Q46 50 50 96'], ['M46 4L54 96']],
  ㅡ: [['M4 54L96 46'], ['M4 48Q50 58 96 48']],
  ㅗ: [
    ['M50 18V62', 'M4 62L96 58'],
    ['M56 10L46 60', 'M4 60H96'],
    ['M50 26V60', 'M4 60H96'],
  ],
  ㅜ: [
    ['M4 38L96 34', 'M52 36Q50 70 40 92'],
    ['M4 30H96', 'M50 30V92'],
    ['M4 42H96', 'M54 42V80'],
  ],
};

const SCALE = 1 / 100;
function unitLines(letter: string, random: Random, person?: Person): Line[] {
  const model = (JAMO_PATHS[letter] ?? []).map(pathPoints);
  const own = person?.get(letter);
  if (own) return inPlaceOf(model, own);
  const habits = HABITS[letter];
  return habits && random() < 0.6 ? pick(habits, random).map(pathPoints) : model;
}

/** The model that learners write over. */
function traceGuide(char: string): Glyph {
  const pieces = koreanWritingGuideGroups(char).flatMap((group) => group.pieces);
  return {
    parts: pieces.flatMap(({ parts }) =>
      parts.map(({ strokes }) => strokes.map((stroke) => guideStrokePolyline(stroke))),
    ),
  };
}

/** A syllable or a single letter, put together from its parts; in the hand of a person, if one is given. */
export function drawHangul(char: string, random: Random, person?: Person): Glyph {
  const alone = person?.get(char);
  if (alone) return { parts: [alone] };
  if (!person && random() < 0.1) return traceGuide(char);
  const split = splitSyllable(char);
  const letters = split ? letterUnits(split) : [{ units: loneUnits(char) }];
  const parts = letters.flatMap(({ units }) =>
    units.map(({ letter, box: [left, top, width, height] }) =>
      unitLines(letter, random, person).map((line) =>
        line.map(([x, y]): [number, number] => [left + x * width * SCALE, top + y * height * SCALE]),
      ),
    ),
  );
  return { parts };
}

function loneUnits(char: string) {
  const asInitial = HANGUL_INITIALS.indexOf(char);
  const asMedial = HANGUL_MEDIALS.indexOf(char);
  const syllable = String.fromCharCode(0xac00 + (asMedial < 0 ? asInitial * 588 : 11 * 588 + asMedial * 28));
  const split = splitSyllable(syllable);
  return split ? (letterUnits(split)[asMedial < 0 ? 0 : 1]?.units ?? []) : [];
}

const NONE = 0;
/** The answer for a character: its initial, vowel and final; 0 where it has none. */
export function hangulLabel(char: string): number[] {
  const split = splitSyllable(char);
  if (!split) return [HANGUL_INITIALS.indexOf(char) + 1, HANGUL_MEDIALS.indexOf(char) + 1, NONE];
  return [
    HANGUL_INITIALS.indexOf(split.initial) + 1,
    HANGUL_MEDIALS.indexOf(split.medial) + 1,
    HANGUL_FINALS.indexOf(split.final),
  ];
}
