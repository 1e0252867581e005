import type { Browser, Page } from '@playwright/test';
import { button } from '../e2e/signedIn';
import { booksOf } from '../server/content/books';
import { examplesOf } from '../server/content/dictionary';
import type { Figure } from './figure';
import { median, PHONE, signInSample, withPages } from './pages';

const STORE = 'norvaword-secure-v1:korean/';
/** The words of the first rows: each is spoken for the first time, which takes its time on the server. */
const ROWS = [0, 1, 2, 3, 4, 5];

async function signIn(page: Page, address: string): Promise<void> {
  await signInSample(page, address);
  await button(page, '收听').click();
  await button(page, '播放').waitFor();
}

interface Word {
  term: string;
  example?: string;
}

/** Puts so many words on today's tape, as if they had been studied. Nothing is known of their recordings. */
function fillTape({ store, words }: { store: string; words: Word[] }): void {
  const [key = ''] = Object.keys(localStorage).filter((name) => /radio:v1:\w+:kr$/.test(name));
  const { wordScope } = JSON.parse(localStorage.getItem(key) ?? '{}') as { wordScope: string };
  const [, , user, , book, day] = wordScope.split(':');
  const batch = words.map((word, i) => ({ ...word, id: `more${i}`, reading: '', meaning: '' }));
  localStorage.setItem(`${store}study-extra-batch:v1:${user}:${book}:${day}`, JSON.stringify(batch));
  for (const name of Object.keys(localStorage)) {
    if (name.includes('radio-recording:')) localStorage.removeItem(name);
  }
}

/** Milliseconds from the press on a word until it can be heard. */
function firstSound(row: number): Promise<number> {
  const rows = [...document.querySelectorAll<HTMLElement>('[aria-description], [role=button]')];
  const pressed = rows.filter(({ textContent }) => /\d\/2$/.test(textContent ?? ''))[row];
  const { play } = HTMLMediaElement.prototype;
  return new Promise((resolve) => {
    const start = performance.now();
    HTMLMediaElement.prototype.play = function () {
      HTMLMediaElement.prototype.play = play;
      this.addEventListener('playing', () => resolve(performance.now() - start), { once: true });
      return play.call(this);
    };
    pressed?.click();
  });
}

async function measure(browser: Browser, [address = '']: string[]): Promise<number> {
  const entries = booksOf('kr').flatMap(({ words }) => [...words.values()]);
  const words = entries
    .slice(100, 200)
    .map((entry) => ({ term: entry.word, example: examplesOf(entry)[0]?.text }));
  const page = await (await browser.newContext({ ...PHONE, locale: 'zh-CN' })).newPage();
  await signIn(page, address);
  const times: Record<'short' | 'long', number[]> = { short: [], long: [] };
  for (const row of ROWS) {
    const tape = row % 2 === 0 ? 'short' : 'long';
    const list = tape === 'short' ? words.slice(0, 10) : words;
    await page.evaluate(fillTape, { store: STORE, words: list });
    await page.reload();
    await button(page, '收听').click();
    await button(page, '播放').waitFor();
    // The server has made its list of recordings, and the page its own code, before the learner presses anything.
    await page.waitForTimeout(1500);
    times[tape].push(await page.evaluate(firstSound, row));
  }
  return median(times.long) / median(times.short);
}

export const figures: Figure[] = [
  {
    name: 'first sound of a tape of 100 words against one of 10',
    limit: 2,
    measure: () => withPages(['web'], measure),
  },
];
