import { recognize } from '../../server/recognition/recognize';
import type { InkStroke } from '../../src/core/records/ink';
import { type Person, strangers } from './people';

/** measureLetters: how many single letters of people from whom nothing was learned get the right first answer. */
const LANGUAGES = { latin: 'en', korean: 'ko', katakana: 'ja' } as const;
/** The pad of a letter lesson, and how much larger than the samples people write on it. */
const PAD_HEIGHT = 162;
const SCALE = 1.3;
const LOOK_ALIKES = [
  'ヘへ',
  'カ力',
  'ニ二',
  'ハ八',
  'ロ口',
  'エ工ヱ',
  'タ夕',
  'ト卜',
  'オ才',
  'チ千',
  'リり',
  'ヰ井',
];

const isRight = (answer: string, char: string) =>
  answer.toLowerCase() === char ||
  LOOK_ALIKES.some((group) => group.includes(char) && answer !== '' && group.includes(answer));

const inkOf = (person: Person, char: string): InkStroke[] =>
  (person.get(char) ?? []).map((line) => [
    line.map(([x]) => Math.round(x * SCALE)),
    line.map(([, y]) => Math.round(y * SCALE)),
  ]);

for (const script of ['latin', 'korean', 'katakana'] as const) {
  const answers: { char: string; answer: string }[] = [];
  for (const person of strangers(script)) {
    for (const char of person.keys()) {
      const [answer = ''] = await recognize(inkOf(person, char), LANGUAGES[script], PAD_HEIGHT);
      answers.push({ char, answer });
    }
  }
  const missed = answers.filter(({ char, answer }) => !isRight(answer, char));
  const share = (100 * (answers.length - missed.length)) / answers.length;
  console.log(`${script}: ${share.toFixed(1)} % right`);
  console.log(missed.map(({ char, answer }) => `${char}→${answer || '–'}`).join(' '));
}
