import { readFileSync } from 'node:fs';
import { expect, type Page, test } from '@playwright/test';
import type { ScenarioGateFile, ScenarioLessonFile } from '../src/data/scenarioFile';
import { doubleTap } from './doubleTap';
import { button, signInAs } from './signedIn';

type Tap = (name: string) => Promise<void>;

async function openScenes(page: Page, edition: string) {
  await page.goto(`/?edition=${edition}`);
  await button(page, '同意并继续').click();
  await button(page, '随便逛逛').click();
  await button(page, '学堂').click();
  await page.getByRole('tab', { name: '场景', exact: true }).click();
}

async function lesson(page: Page, twice: Tap) {
  const place = 'src/data/kr/scenario/life/kr-life-lunch-01.json';
  const { title, turns = [], questions } = JSON.parse(readFileSync(place, 'utf8')) as ScenarioLessonFile;
  await openScenes(page, 'korean');
  const row = page.getByRole('button', { name: new RegExp(`^${title.zh}`) });
  await row.click();
  await twice('开始学习');
  await twice('开始学习');
  await twice('准备好了');
  await page.getByRole('tab', { name: '随意' }).click();
  for (const _ of turns.slice(1)) await twice('下一句');
  await twice('去开口说');
  await twice('下一句');
  await twice('下一句');
  await twice('去答题');
  for (const [i, { answer }] of questions.entries()) {
    await page.getByRole('radiogroup').nth(i).getByRole('radio').nth(answer).click();
  }
  await twice('完成本课');
  await twice('返回线路');
  await expect(row).toContainText('已完成');
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

async function checkpoint(page: Page, twice: Tap) {
  const place = 'src/data/fr/scenario/travel/gate.json';
  const { variants } = JSON.parse(readFileSync(place, 'utf8')) as ScenarioGateFile;
  await openScenes(page, 'french');
  await twice('开始闯关');
  await twice('开始闯关');
  const questions = variants.flatMap((variant) => variant.questions);
  for (const [i, { answer }] of questions.entries()) {
    await page.getByRole('radio').nth(answer).click();
    await twice('确定');
    await twice(i < questions.length - 1 ? '下一题' : '最后一步');
  }
  await twice('看参考答案');
  await button(page, '看结果').click();
  await expect(page.getByRole('heading', { name: '1 号线通过了！' })).toBeVisible();
}

async function firstRun(page: Page, twice: Tap, request: Parameters<typeof signInAs>[1]) {
  await page.goto('/?edition=korean');
  await button(page, '同意并继续').click();
  await signInAs(page, request, { isNew: true });
  await twice('开始');
  await expect(page.getByRole('heading', { name: '学习：先照着写一遍' })).toBeVisible();
  await twice('下一步');
  await expect(page.getByRole('heading', { name: /^默写/ })).toBeVisible();
  await button(page, '下一步').click();
  await twice('上一页');
  await expect(page.getByRole('heading', { name: /^默写/ })).toBeVisible();
  await button(page, '跳过').click();
  await button(page, '去韩国旅行').click();
  await twice('继续');
  await page.getByRole('button', { name: '每天 35 词' }).click();
  await twice('继续');
  await page.getByRole('button', { name: '07:30' }).click();
  await twice('继续');
  await button(page, '厨房用词').click();
}

for (const apart of [100, 250]) {
  for (const road of [lesson, checkpoint, firstRun]) {
    test(`${road.name}: two taps ${apart} ms apart skip nothing that has not been seen`, async ({
      page,
      request,
    }) => {
      await road(page, (name) => doubleTap(button(page, name), { apart }), request);
    });
  }
}
