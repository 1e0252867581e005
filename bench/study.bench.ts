import type { Browser, Page } from '@playwright/test';
import { button } from '../e2e/signedIn';
import { PAD, whenUsable } from '../e2e/usable';
import { activateAppVariant } from '../src/core/edition';
import { saveSessionSnapshot } from '../src/screens/study/controller/runStorage';
import { moveRun, startRun } from '../src/screens/study/controller/studyRun';
import type { Figure } from './figure';
import { median, PHONE, signInSample, withPages } from './pages';

const STARTS = 5;
/** What the sample learner learns in a day. */
const NEW_WORDS = 10;
/** Until every movement has come to rest, and a press counts as one of its own. */
const CALM = 900;

interface Study {
  /** Milliseconds from the first byte until a word can be written. */
  start: number;
  /** Milliseconds from the touch to the frame with the next word. */
  nextWord: number;
  /** The same, with the server's answer in between. */
  rating: number;
  /** Milliseconds from a key press in the dictionary to the frame with the letter. */
  key: number;
}

async function signIn(page: Page, address: string): Promise<void> {
  await signInSample(page, address);
  await button(page, '揭晓').waitFor();
}

/** Milliseconds from the next touch until the page has drawn the frame with another word. */
function nextWord(): Promise<number> {
  const place = () => document.querySelector('[data-testid=study-phase-progress]')?.ariaLabel;
  const before = place();
  let pressedAt = 0;
  // A press counts when the finger leaves. The stamp is that moment, also when the page was too busy to hear of it.
  addEventListener('touchend', ({ timeStamp }) => (pressedAt = timeStamp), { capture: true, once: true });
  return new Promise((resolve) => {
    const watch = new MutationObserver(() => {
      if (place() === before) return;
      watch.disconnect();
      const note = () => resolve(performance.now() - pressedAt);
      requestAnimationFrame(() => void scheduler.postTask(note, { priority: 'user-blocking' }));
    });
    watch.observe(document.body, { childList: true, subtree: true, attributeFilter: ['aria-label'] });
  });
}

async function timePress(page: Page, name: string): Promise<number> {
  await page.waitForTimeout(CALM);
  const answered = page.evaluate(nextWord);
  const { x = 0, y = 0 } = (await button(page, name).boundingBox()) ?? {};
  // A locator's own tap looks around in the page meanwhile, which takes as long as the answer.
  await page.touchscreen.tap(x + 20, y + 20);
  return answered;
}

async function rate(page: Page): Promise<number> {
  await button(page, '揭晓').tap();
  return timePress(page, '记住了');
}

declare global {
  interface Window {
    keys: number[];
  }
}

/** The browser itself times every key press until the next frame, but is silent about the quickest. */
function watchKeys(): void {
  window.keys = [];
  new PerformanceObserver((list) => {
    for (const { name, duration } of list.getEntries()) if (name === 'keydown') window.keys.push(duration);
  }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
}

async function typeInDictionary(page: Page): Promise<number> {
  await button(page, '查词').tap();
  await page.getByRole('textbox').tap();
  await page.waitForTimeout(CALM);
  await page.evaluate(watchKeys);
  // After each letter the results of the text so far appear, and have to make way for the next.
  for (const key of 'annyeong') {
    await page.keyboard.press(key);
    await page.waitForTimeout(CALM);
  }
  return median(await page.evaluate(() => window.keys));
}

async function measure(browser: Browser, [address = '']: string[]): Promise<Study> {
  const context = await browser.newContext({ ...PHONE, locale: 'zh-CN' });
  const page = await context.newPage();
  await signIn(page, address);
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  const starts: number[] = [];
  for (let start = 0; start < STARTS; start++) {
    await page.waitForTimeout(CALM);
    await page.goto(address, { waitUntil: 'commit' });
    starts.push((await page.evaluate(whenUsable, PAD)).time);
  }

  // First come the reviews, however many there are.
  const firstNew = button(page, '跳过当前词');
  await firstNew.or(button(page, '揭晓')).waitFor();
  while (!(await firstNew.isVisible())) await rate(page);
  const words: number[] = [];
  for (let word = 1; word < NEW_WORDS; word++) words.push(await timePress(page, '跳过当前词'));
  await timePress(page, '跳过当前词并开始默写');
  const ratings: number[] = [];
  for (let word = 1; word < NEW_WORDS; word++) ratings.push(await rate(page));
  const key = await typeInDictionary(page);
  return { start: median(starts), nextWord: median(words), rating: median(ratings), key };
}

let study: Promise<Study> | undefined;
const studied = () => {
  study ??= withPages(['web'], measure);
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
    name: 'study page usable after a cold start, processor slowed 4 times',
    limit: 2000,
    unit: 'ms',
    measure: async () => (await studied()).start,
  },
  {
    name: 'next word after a press, processor slowed 4 times',
    limit: 200,
    unit: 'ms',
    measure: async () => (await studied()).nextWord,
  },
  {
    name: 'next word after a rating, processor slowed 4 times',
    limit: 200,
    unit: 'ms',
    measure: async () => (await studied()).rating,
  },
  {
    name: 'key press in the dictionary, processor slowed 4 times',
    limit: 200,
    unit: 'ms',
    measure: async () => (await studied()).key,
  },
  { name: 'storing a step of a run', limit: 5, unit: 'ms', measure: storeSteps },
];
