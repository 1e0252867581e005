import { type APIRequestContext, expect, type Page, test } from '@playwright/test';
import { doubleTap } from './doubleTap';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tick = (page: Page) => page.getByRole('checkbox').click({ position: { x: 8, y: 20 } });
const tabs = (page: Page) => button(page, '单词');
/** Where somebody arrives whose number nobody knew. */
const greeting = (page: Page) => page.getByRole('heading', { name: /^欢迎/ });

/** A learner of this flow's own. */
async function learner(request: APIRequestContext) {
  const reply = await request.post('/test/account', { data: { nickname: '小满' } });
  return (await reply.json()) as { identifier: string; password: string };
}

const freshPhone = () => `139${String(Math.random()).slice(2, 10).padEnd(8, '0')}`;

async function start(page: Page) {
  await page.goto('/');
  await button(page, '同意并继续').click();
}

async function typePassword(page: Page, identifier: string, password: string) {
  await page.getByLabel('手机号 / 邮箱', { exact: true }).fill(identifier);
  await page.getByRole('textbox', { name: '密码', exact: true }).fill(password);
  await page.keyboard.press('Enter');
}

/** Whatever the page could leave behind for others to read. */
const traces = (page: Page) =>
  page.evaluate(() =>
    [location.href, JSON.stringify(localStorage), JSON.stringify(sessionStorage)].join('\n'),
  );

test('a password opens the client, also after a reload, until the learner signs out', async ({
  page,
  request,
}) => {
  const { identifier, password } = await learner(request);
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));

  await start(page);
  await button(page, '密码登录').click();
  await expect(page.getByRole('dialog', { name: '请先同意协议' })).toBeVisible();
  await button(page, '好').click();
  await tick(page);
  await button(page, '密码登录').click();
  await page.goBack();
  await button(page, '密码登录').click();
  await typePassword(page, identifier, 'not-the-password');
  await expect(page.getByText('账号或密码不正确')).toBeVisible();
  await typePassword(page, identifier, password);
  await expect(tabs(page)).toBeVisible();

  await page.reload();
  await expect(tabs(page)).toBeVisible();
  const left = [await traces(page), ...said].join('\n');
  for (const secret of [password, 'not-the-password', 'refreshToken', 'eyJ'])
    expect(left).not.toContain(secret);

  await button(page, '我的').click();
  await expect(page.getByRole('heading', { name: '小满' })).toBeVisible();
  await button(page, '编辑个人资料').first().click();
  await button(page, '退出登录').click();
  await page.getByRole('dialog', { name: '退出登录？' }).getByRole('button', { name: '退出登录' }).click();
  await expect(button(page, '获取验证码')).toBeVisible();
  await page.reload();
  await expect(button(page, '获取验证码')).toBeVisible();
});

test('a code from a text message does it too', async ({ page }) => {
  const phone = freshPhone();
  await start(page);
  await page.getByLabel('手机号').fill(`+86 ${phone}`);
  await tick(page);
  await button(page, '获取验证码').click();
  await expect(page.getByText(`${phone.slice(0, 3)}****${phone.slice(7)}`)).toBeVisible();
  await expect(page.getByLabel('验证码', { exact: true })).toBeFocused();
  await page.keyboard.type('111111');
  await expect(page.getByText('验证码不正确')).toBeVisible();
  await page.keyboard.type('246810');
  await expect(greeting(page)).toBeVisible();
});

test('a guest signs in over the page, and stays where they were when they do not', async ({
  page,
  request,
}) => {
  const { identifier, password } = await learner(request);
  await start(page);
  await button(page, '随便逛逛').click();
  await button(page, '学堂').click();
  await button(page, '我的').click();
  const sheet = page.getByRole('dialog', { name: '登录后继续' });
  await sheet.getByLabel('手机号').fill(freshPhone());
  await tick(page);
  // Its second half would take the focus from the field that has come.
  await doubleTap(button(page, '获取验证码'), { apart: 250 });
  await expect(sheet.getByLabel('验证码', { exact: true })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(button(page, '学堂')).toHaveAttribute('aria-current', 'true');

  await button(page, '我的').click();
  await tick(page);
  await button(page, '密码登录').click();
  await typePassword(page, identifier, password);
  await expect(sheet).toBeHidden();
  await button(page, '我的').click();
  await expect(page.getByRole('heading', { name: '小满' })).toBeVisible();
});

test('a phone’s own ways in: the carrier’s page, and WeChat with a number to go with it', async ({
  page,
}) => {
  const phone = freshPhone();
  await page.goto(`/?kits=${phone}`);
  await button(page, '同意并继续').click();
  await page
    .getByRole('dialog', { name: /^模拟 · 本机号码/ })
    .getByRole('button', { name: '微信' })
    .click();
  await page.getByRole('dialog', { name: '模拟 · 微信' }).getByRole('button', { name: '同意' }).click();
  const sheet = page.getByRole('dialog', { name: '微信授权成功' });
  await sheet.getByLabel('手机号').fill(phone);
  await sheet.getByRole('button', { name: '获取验证码' }).click();
  await expect(sheet.getByText(/^已发送/)).toBeVisible();
  await page.keyboard.type('246810');
  await page.keyboard.press('Enter');
  await expect(greeting(page)).toBeVisible();
});
