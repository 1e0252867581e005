import { expect, type Page, test } from '@playwright/test';
import { button, signIn, skipWord, startSignedIn } from './signedIn';

const STORE = 'norvaword-secure-v1:korean/';
const CONSENT = `${STORE}norvaword.privacy-network-consent.v2`;
const GUEST = `${STORE}guest-browsing`;
/** Records that are read at the start, or by the first screens. */
const READ_EARLY = [
  'user_cache',
  'server-answers:v1',
  'study-server-clock-v1',
  'offline-content-packages:v1',
  'media-cache-manifest:v1',
  'korean-starter-guest-progress-v1',
  'norvajp-app-theme',
  'display-locale',
];

const firstWord = (page: Page) => page.getByText('안녕', { exact: true }).first();

test('a store that holds anything at all does not keep the client from starting', async ({ page }) => {
  await page.addInitScript(
    ([consent = '', guest = '']) => {
      localStorage.setItem(consent, '1');
      localStorage.setItem(guest, '1');
    },
    [CONSENT, GUEST],
  );
  await page.goto('/');
  await expect(firstWord(page)).toBeVisible();

  for (const text of [
    '{"a":',
    'null',
    '5',
    '[null]',
    '{"a":null}',
    '{"refreshToken":1,"learningSettings":null}',
  ]) {
    await page.evaluate(
      ([text, keys]) => {
        for (const key of [...Object.keys(localStorage), ...keys]) localStorage.setItem(key, text);
      },
      [text, READ_EARLY.map((key) => STORE + key)] as const,
    );
    await page.reload();
    await expect(firstWord(page), `every record holds ${text}`).toBeVisible();
  }
});

test('a device without any room, or that may keep nothing, still lets the learner study', async ({
  browser,
}) => {
  const troubles = [
    () => {
      for (let size = 2 ** 22; size >= 1; size /= 2) {
        try {
          for (let i = 0; ; i++) localStorage.setItem(`filler-${size}-${i}`, 'x'.repeat(size));
        } catch {}
      }
    },
    () => {
      const refuse = () => {
        throw new DOMException('Access is denied for this document.', 'SecurityError');
      };
      Object.defineProperty(window, 'localStorage', { get: refuse });
      Object.defineProperty(window, 'indexedDB', { value: { open: refuse } });
    },
  ];
  for (const trouble of troubles) {
    const page = await browser.newPage();
    await page.addInitScript(trouble);
    await page.goto('/');
    await button(page, '同意并继续').click();
    await button(page, '随便逛逛').click();
    await expect(firstWord(page)).toBeVisible();
    await page.close();
  }
});

test('an answer of before that a screen cannot read is asked for anew', async ({ page, request }) => {
  await startSignedIn(page, request);
  const answers = `${STORE}server-answers:v1`;
  await page.waitForFunction((key) => localStorage.getItem(key)?.includes('daily-study'), answers);
  await page.evaluate((key) => {
    const kept = JSON.parse(localStorage.getItem(key) ?? '');
    for (const { state } of kept.state.queries) state.data = [null];
    localStorage.setItem(key, JSON.stringify(kept));
  }, answers);
  await page.reload();
  await button(page, '重试').click();
  await expect(firstWord(page)).toBeVisible();
});

/** Records that wait on the device for their learner to come back. */
const KEPT_FOR_ACCOUNT = /(academy-account|sticker\.wall\.snapshot\.v1):/;

/** Whether anything else of a learner is stored, in whatever edition. */
async function holds(page: Page, { id }: { id: string }) {
  const records = await page.evaluate(() => Object.entries(localStorage));
  return records.some(([key, value]) => !KEPT_FOR_ACCOUNT.test(key) && `${key} ${value}`.includes(id));
}

test('a second tab does not bring back what the first one has signed out', async ({ page, request }) => {
  // Two learners, and two pages side by side.
  test.slow();
  const former = await startSignedIn(page, request);
  const second = await page.context().newPage();
  // Its answers wait for a quiet moment to be stored, and the page is left before that comes.
  await second.addInitScript(() => {
    const wait = window.setTimeout;
    window.setTimeout = ((task: () => void, ms = 0) => wait(task, ms === 3000 ? 1e6 : ms)) as typeof wait;
  });
  await second.goto('/');
  await button(second, '更多学习方式').waitFor();

  await button(page, '我的').click();
  await button(page, '编辑个人资料').first().click();
  await button(page, '退出登录').click();
  await page.getByRole('dialog', { name: '退出登录？' }).getByRole('button', { name: '退出登录' }).click();
  for (const tab of [page, second]) await expect(button(tab, '获取验证码')).toBeVisible();
  expect(await holds(page, former)).toBe(false);

  await signIn(page, request);
  await button(second, '更多学习方式').waitFor();
  await page.waitForFunction((key) => localStorage.getItem(key), `${STORE}server-answers:v1`);
  expect(await holds(page, former)).toBe(false);
});

test('each edition has days of its own in one browser', async ({ page }) => {
  const wordsOf = async (edition: string) => {
    await page.goto(`/?edition=${edition}`);
    await button(page, '同意并继续').click();
    await button(page, '随便逛逛').click();
    await expect(page.getByTestId('study-phase-progress')).toHaveAccessibleName(/学习 · 1 \/ 5/);
    return page.getByRole('button', { name: /，点击复制$/ }).getAttribute('aria-label');
  };
  const french = await wordsOf('french');
  await skipWord(page);
  await expect(page.getByTestId('study-phase-progress')).toHaveAccessibleName(/学习 · 2 \/ 5/);
  expect(await wordsOf('german')).not.toBe(french);
  await page.goto('/?edition=french');
  await expect(page.getByTestId('study-phase-progress')).toHaveAccessibleName(/学习 · 2 \/ 5/);
});
