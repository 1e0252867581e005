import { type APIRequestContext, expect, type Page } from '@playwright/test';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

interface Learner {
  id: string;
  identifier: string;
  password: string;
}

export async function makeLearner(request: APIRequestContext, account: object = {}): Promise<Learner> {
  const reply = await request.post('/test/account', { data: account });
  return reply.json();
}

/** Signs somebody in, from the first page of the sign-in. */
export async function enter(page: Page, { identifier, password }: Omit<Learner, 'id'>) {
  await page.getByRole('checkbox').click({ position: { x: 8, y: 20 } });
  await button(page, '密码登录').click();
  await page.getByLabel('手机号 / 邮箱', { exact: true }).fill(identifier);
  await page.getByRole('textbox', { name: '密码', exact: true }).fill(password);
  await page.keyboard.press('Enter');
}

/** The same for a learner of this flow's own. */
export async function signInAs(page: Page, request: APIRequestContext, account: object = {}) {
  const learner = await makeLearner(request, account);
  await enter(page, learner);
  return learner;
}

/** The same for somebody who is through the first run, up to the study page. */
export async function signIn(page: Page, request: APIRequestContext) {
  const learner = await signInAs(page, request);
  await button(page, '更多学习方式').waitFor();
  return learner;
}

/** Opens the study page for somebody who signed in on an earlier visit. */
export async function openAs(page: Page, { identifier, password }: Learner, edition = 'korean') {
  await page.goto(`/?${new URLSearchParams({ edition, learner: identifier, password })}`);
  await button(page, '更多学习方式').waitFor();
}

/** The same for a learner of this flow's own. */
export async function startSignedIn(page: Page, request: APIRequestContext, edition = 'korean') {
  const learner = await makeLearner(request);
  await openAs(page, learner, edition);
  return learner;
}

/** Goes on to the next word unwritten. One that has just come cannot be skipped yet. */
export async function skipWord(page: Page, skip = () => button(page, '跳过当前词').click()) {
  const place = page.getByTestId('study-phase-progress');
  const before = (await place.getAttribute('aria-label')) ?? '';
  await expect(async () => {
    if ((await place.getAttribute('aria-label')) === before) await skip();
    await expect(place).not.toHaveAttribute('aria-label', before, { timeout: 1000 });
  }).toPass();
}

/** The same with the last word of a run, after which the words are asked for. */
export async function skipLastWord(page: Page) {
  const last = button(page, '跳过当前词并开始默写');
  await expect(async () => {
    if (await last.isVisible()) await last.click();
    await expect(button(page, '揭晓')).toBeVisible({ timeout: 1000 });
  }).toPass();
}
