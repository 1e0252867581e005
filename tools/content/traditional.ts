import { learnAllPhrases, toTraditional } from '../../src/i18n/traditional/toTraditional';
import corrections from '../i18n/corrections.json';

/** Words that look different beside their neighbours, and rightly so: 这周, but 周围. */
const SETTLED = new Set(
  '只 尝 周 干 摆 游 系 喂 了解 注 天后 制 并 复 汇 卷 松 发 面 姜 咽 夸 别 海里'.split(' '),
);

await learnAllPhrases();

const decided = Object.values(corrections);

/** Whether somebody has written down what this part of a text becomes. */
const isDecided = (whole: string, start: number, end: number): boolean =>
  decided.some((phrase) => {
    const at = whole.indexOf(phrase, Math.max(0, end - phrase.length));
    return at >= 0 && at <= start;
  });

const words = new Intl.Segmenter('zh', { granularity: 'word' });

/**
 * Where a phrase reaches over the end of a word, Traditional Chinese comes out wrong: in 东西后面 stands 西后, the queen
 * of the west. So each word is also written by itself, and whatever then differs is worth a look.
 */
export function doubtfulTraditional(text: string): string[] {
  const whole = toTraditional(text);
  return [...words.segment(text)].flatMap(({ segment, index }) => {
    const end = index + segment.length;
    const inText = whole.slice(index, end);
    return SETTLED.has(segment) || inText === toTraditional(segment) || isDecided(whole, index, end)
      ? []
      : [`${whole.slice(Math.max(0, index - 4), end + 4)}: ${inText} or ${toTraditional(segment)}?`];
  });
}
