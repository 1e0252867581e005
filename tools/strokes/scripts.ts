/*
 * Builds the scripts that samples are drawn from: which characters to pick, how to label them and
 * how to draw them. Korean answers with three heads, while Japanese and Chinese share
 * wholeCharacters and its single head. Each glyph call chooses at random between people's letters,
 * font drawings and stroke models, as far as the script has them. SCRIPTS holds factories, so
 * choosing one language doesn't build the others.
 */
import { readFileSync } from 'node:fs';
import { type Glyph, type Line, pick, type Random } from './hand';
import { drawHangul, hangulLabel } from './hangul';
import { latin } from './letters';
import { inPlaceOf, type Person, teachers } from './people';
import { russian } from './russian';
import type { Script } from './samples';
import { fontLetters, hanzi, inOnePiece, kanjiVG, WORK } from './strokeData';
import { thai } from './thai';

const charsOf = (name: string) => [...readFileSync(`${WORK}/${name}.txt`, 'utf8')];

function korean(people = teachers('korean'), peoplesShare = 0.25): Script {
  const written = fontLetters('korean');
  const common = charsOf('korean');
  const letters = common.filter((char) => char < '가');
  // The step shares no factor with the 11172 Hangul syllables, so the 200 picks are distinct and
  // spread out: i = 3 gives 16503 % 11172 = 5331.
  const rare = Array.from({ length: 200 }, (_, i) => String.fromCharCode(0xac00 + ((i * 5501) % 11172)));
  return {
    heads: [20, 22, 28],
    composed: true,
    // Learners write single letters in their first lessons.
    chars: [...common, ...letters.flatMap((char) => Array(8).fill(char)), ...rare],
    label: hangulLabel,
    // By default a quarter comes from people; of the rest, 45 % comes from fonts that have the
    // character, which is about 34 % of the whole.
    glyph(char, random) {
      if (random() < peoplesShare) return drawHangul(char, random, pick(people, random));
      const drawings = written.get(char);
      return drawings && random() < 0.45 ? inOnePiece(drawings, random) : drawHangul(char, random);
    },
  };
}

/** Characters that are looked up whole; answer 0 is "none of them". */
function wholeCharacters(
  answers: string[],
  often: (char: string) => number,
  strokes: (char: string) => Line[] | null,
  written: Map<string, Line[][]>,
  writtenShare: number,
): Script {
  // Places begin at 1, as 0 is taken, so heads needs one more than there are answers.
  const places = new Map(answers.map((char, i) => [char, i + 1]));
  const known = new Map(answers.map((char) => [char, strokes(char)]));
  return {
    heads: [answers.length + 1],
    answers,
    chars: answers.flatMap((char) => Array<string>(often(char)).fill(char)),
    label: (char) => [places.get(char) ?? 0],
    glyph(char: string, random: Random): Glyph {
      const lines = known.get(char);
      const drawings = written.get(char);
      // A character without strokes has to come from a font, whatever the share.
      if (drawings && (!lines || random() < writtenShare)) return inOnePiece(drawings, random);
      return { parts: (lines ?? []).map((line) => [line]) };
    },
  };
}

/** Small kana are their large ones; the line they stand in tells them apart. */
const isSmallKana = (char: string) => 'ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ'.includes(char);

/** A kana in somebody's hand; the marks of a voiced one are those of the model. */
function kanaOf(person: Person, char: string): Glyph | null {
  // NFD parts a voiced kana from its mark: が becomes か and U+3099.
  const [plain = '', mark] = char.normalize('NFD');
  const own = person.get(plain);
  const model = kanjiVG(char);
  if (!own || !model) return null;
  if (!mark) return { parts: [own] };
  // The ring, U+309A, is the model's last stroke; the other mark is its last two.
  const marks = model.slice(mark === '\u309a' ? -1 : -2);
  return { parts: [inPlaceOf(model.slice(0, -marks.length), own), marks] };
}

function japanese(people = teachers('katakana'), peoplesShare = 0.5): Script {
  const answers = charsOf('japanese').filter((char) => !isSmallKana(char));
  // Kana sort before 一 and are picked eight times as often as a kanji.
  const often = (char: string) => (char < '一' ? 8 : 1);
  const script = wholeCharacters(answers, often, kanjiVG, fontLetters('japanese'), 0.3);
  return {
    ...script,
    glyph(char, random) {
      const own = random() < peoplesShare ? kanaOf(pick(people, random), char) : null;
      // Kanji and kana that the person has not drawn fall back to the model or a font.
      return own ?? script.glyph(char, random);
    },
  };
}

function chinese(): Script {
  const written = new Map([...fontLetters('chinese'), ...fontLetters('chinese-extra')]);
  // Characters that neither source can draw are dropped before the answers are numbered.
  const answers = charsOf('chinese').filter((char) => hanzi(char) || written.has(char));
  return wholeCharacters(answers, () => 1, hanzi, written, 0.2);
}

/** Learned from the teachers, unless other people are named. */
export const SCRIPTS: Record<string, (people?: Person[], peoplesShare?: number) => Script> = {
  korean,
  japanese,
  chinese,
  latin,
  russian,
  thai,
};
