import type { Browser, Page } from '@playwright/test';
import { button } from '../e2e/signedIn';
import { PAD, whenUsable } from '../e2e/usable';
import { activateAppVariant } from '../src/core/edition';
import { saveSessionSnapshot } from '../src/screens/study/controller/runStorage';
import { moveRun, startRun } from '../src/screens/study/controller/studyRun';
import type { Figure } from './figure';
import { median, PHONE, signInSample, withPages } from './pages';
import { openPlain, type Press, slowDown, timeKey, timesLonger, timeTouch } from './press';

const STARTS = 5;
/** What the sample learner learns at a time, and how often: a single press may take twice as long as the next. */
const NEW_WORDS = 10;
const SETS = 2;
/** Until every movement has come to rest, and a press counts as one of its own. */
const CALM = 900;

interface Study {
  /** From the first byte until a word can be written, and until an empty page can be used. */
  starts: Press[];
  /** From the touch to the frame with the next word. */
  nextWords: Press[];
  /** The same, with the server's answer in between. */
  ratings: Press[];
  /** From a key press in the dictionary to the frame with the letter. */
  keys: Press[];
}

async function signIn(page: Page, address: string): Promise<void> {
  await signInSample(page, address);
  await button(page, '揭晓').waitFor();
}

async function measure(browser: Browser, [address = '', empty = '']: string[]): Promise<Study> {
  const plain = await openPlain(browser, empty);
  const context = await browser.newContext({ ...PHONE, locale: 'zh-CN' });
  const page = await context.newPage();
  await signIn(page, address);
  const session = await slowDown(page);

  const startOf = async (one: Page, url: string, place: string) => {
    await one.waitForTimeout(CALM);
    await one.goto(url, { waitUntil: 'commit' });
    return (await one.evaluate(whenUsable, place)).time;
  };
  const starts: Press[] = [];
  for (let start = 0; start < STARTS; start++) {
    starts.push([await startOf(page, address, PAD), await startOf(plain.page, empty, 'button')]);
  }

  /** Until the page has drawn the frame with another word. */
  const press = async (name: string): Promise<Press> => {
    await page.waitForTimeout(CALM);
    const ours = await timeTouch(session, button(page, name), '[data-testid=study-phase-progress]');
    return [ours, await plain.touch()];
  };
  const rate = async () => {
    await button(page, '揭晓').tap();
    return press('记住了');
  };
  // First come the reviews, however many there are.
  const firstNew = button(page, '跳过当前词');
  await firstNew.or(button(page, '揭晓')).waitFor();
  while (!(await firstNew.isVisible())) await rate();
  const nextWords: Press[] = [];
  const ratings: Press[] = [];
  for (let set = 0; set < SETS; set++) {
    for (let word = 1; word < NEW_WORDS; word++) nextWords.push(await press('跳过当前词'));
    await press('跳过当前词并开始默写');
    for (let word = 1; word < NEW_WORDS; word++) ratings.push(await rate());
    for (const name of ['揭晓', '记住了', '再来一组']) await button(page, name).tap();
    await firstNew.waitFor();
  }

  await button(page, '查词').tap();
  await page.getByRole('textbox').tap();
  const keys: Press[] = [];
  // After each letter the results of the text so far appear, and have to make way for the next.
  for (const key of 'annyeong') {
    await page.waitForTimeout(CALM);
    keys.push([await timeKey(page, key), await plain.key(key)]);
  }
  return { starts, nextWords, ratings, keys };
}

let study: Promise<Study> | undefined;
const studied = () => {
  study ??= withPages(['web', 'bench/emptyPage'], measure);
  return study;
};

/** A run of 50 words with all that is known about them, none of them built in. */
function storeSteps(): number {
  activateAppVariant('korean');
  const sentence = { jp: '안녕하세요, 반갑습니다.', cn: '你好，很高兴认识你。' };
  const sense = {
    translation: '你好',
    grammarPatterns: [],
    confusionPoints: [],
    examples: Array(40).fill(sentence),
  };
  const words = Array.from({ length: 50 }, (_, i) => ({
    id: `word${i}`,
    word: '안녕하세요',
    translation: '你好',
    learningType: 'new' as const,
    classes: [sense],
  }));
  let run = startRun('7:book::2026-01-10', words, 0);
  const times = words.map(() => {
    run = { ...moveRun(run, { type: 'NEXT_LEARN' }), words: [...words] };
    const start = performance.now();
    saveSessionSnapshot(run, { customReview: null });
    return performance.now() - start;
  });
  return median(times);
}

export const figures: Figure[] = [
  {
    name: 'study page usable after a cold start against an empty page',
    limit: 15,
    measure: async () => timesLonger((await studied()).starts),
  },
  {
    name: 'next word after a press against a press on an empty page',
    limit: 10,
    measure: async () => timesLonger((await studied()).nextWords),
  },
  {
    name: 'next word after a rating against a press on an empty page',
    limit: 10,
    measure: async () => timesLonger((await studied()).ratings),
  },
  {
    name: 'key press in the dictionary against one on an empty page',
    limit: 10,
    measure: async () => timesLonger((await studied()).keys),
  },
  { name: 'storing a step of a run', limit: 5, unit: 'ms', measure: storeSteps },
];
