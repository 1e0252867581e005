import { type CDPSession, expect, type Page, test } from '@playwright/test';
import { doubleTap } from './doubleTap';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const sheet = (page: Page) => page.getByRole('dialog', { name: '外观与设置' });
const title = (page: Page) => sheet(page).getByRole('heading', { name: '外观与设置' });

const top = async (page: Page) => (await title(page).boundingBox())?.y ?? Number.NaN;

/** A finger that goes down on the sheet's title; it stays there until it is lifted. */
async function hold(page: Page) {
  const touch: CDPSession = await page.context().newCDPSession(page);
  const x = 100;
  let y = (await top(page)) + 10;
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd') =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x, y }] });
  await send('touchStart');
  return {
    async move(distance: number) {
      for (let step = 0; step < 10; step++) {
        y += distance / 10;
        await send('touchMove');
        await page.waitForTimeout(16);
      }
      // Held still: what is let go then has no speed.
      await page.waitForTimeout(200);
    },
    lift: () => send('touchEnd'),
  };
}

async function openSheet(page: Page) {
  await button(page, '外观与设置').click();
  await expect(button(page, '保存')).toBeVisible();
  await settle(page);
}

/** Until the sheet stands still, or is gone. */
const settle = (page: Page) =>
  expect(async () => {
    const before = await top(page);
    await page.waitForTimeout(50);
    expect(await top(page)).toBe(before);
  }).toPass();

test.beforeEach(async ({ page }) => {
  await page.goto('/?gallery');
  await page.getByRole('tab', { name: 'layers' }).click();
});

test('a sheet follows the finger, comes back from a small pull and goes with a long one', async ({
  page,
}) => {
  await openSheet(page);
  const rest = await top(page);
  let finger = await hold(page);
  await finger.move(-80);
  // The first points only start the drag; the others are resisted.
  expect(rest - (await top(page))).toBeGreaterThan(10);
  expect(rest - (await top(page))).toBeLessThan(22);
  await finger.lift();
  await expect.poll(() => top(page)).toBeCloseTo(rest, 0);

  finger = await hold(page);
  await finger.move(150);
  expect((await top(page)) - rest).toBeGreaterThan(100);
  await finger.lift();
  await expect.poll(() => top(page)).toBeCloseTo(rest, 0);

  finger = await hold(page);
  await finger.move(260);
  await finger.lift();
  await expect(sheet(page)).toHaveCount(0);
});

for (const late of [0, 400]) {
  test(`a double tap opens a sheet and does not close it, the page busy for ${late} ms`, async ({ page }) => {
    await doubleTap(button(page, '外观与设置'), { late });
    await settle(page);
    await expect(sheet(page)).toBeVisible();
  });
}

test('nor does it close a sheet that is opened again on its way out', async ({ page }) => {
  await openSheet(page);
  await page.keyboard.press('Escape');
  await doubleTap(button(page, '外观与设置'));
  await settle(page);
  await expect(sheet(page)).toBeVisible();
});

test('a sheet that is busy comes back', async ({ page }) => {
  await openSheet(page);
  const rest = await top(page);
  await button(page, '保存').click();
  const finger = await hold(page);
  await finger.move(300);
  await finger.lift();
  await expect.poll(() => top(page)).toBeCloseTo(rest, 0);
  await button(page, '取消').click();
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toHaveCount(0);
});

test('keys stay in the topmost layer, and each Escape takes one away', async ({ page }) => {
  await openSheet(page);
  await sheet(page).getByRole('button', { name: '显示模式' }).click();
  const list = page.getByRole('dialog', { name: '显示模式' });
  await expect(list).toBeVisible();
  for (let press = 0; press < 8; press++) {
    await page.keyboard.press('Tab');
    expect(await list.or(page.locator('body')).locator(':focus').count()).toBe(
      await list.locator(':focus').count(),
    );
  }
  await page.keyboard.press('Escape');
  await expect(list).toHaveCount(0);
  await expect(sheet(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toHaveCount(0);
  await expect(button(page, '外观与设置')).toBeFocused();
});

test('toasts neither take the focus nor the taps beside them', async ({ page }) => {
  const note = page.getByLabel('编辑');
  // With the time standing still no toast leaves by itself.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await button(page, 'toast').click();
  await expect(page.getByText('粤语内容显示已更新')).toBeVisible();
  await note.click();
  await page.keyboard.type('하늘');
  await expect(note).toHaveValue('하늘');
  await page.getByText('粤语内容显示已更新').click();
  await expect(page.getByText('粤语内容显示已更新')).toHaveCount(0);
  await expect(note).toBeFocused();
});
