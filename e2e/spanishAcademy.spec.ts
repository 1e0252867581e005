import { readFileSync } from 'node:fs';
import { expect, test } from '@playwright/test';
import type { AcademyCourseFile, AcademyLessonFile } from '../src/data/academyFile';
import { button, startSignedIn } from './signedIn';

const read = <File>(name: string) =>
  JSON.parse(readFileSync(`src/data/es/academy/${name}.json`, 'utf8')) as File;

test('a lesson with a task of its own is complete once every answer is right and the whole list is ticked', async ({
  page,
  request,
}) => {
  const [theme] = read<AcademyCourseFile>('course').spanish?.scenarioThemes ?? [];
  const { title, quiz, practice } = read<AcademyLessonFile>(theme?.stages[0]?.lessons[0] ?? '');
  await startSignedIn(page, request, 'spanish');
  await button(page, '学堂').click();
  await page.getByRole('tab', { name: '场景', exact: true }).click();
  await page.getByRole('button', { name: title.zh }).click();
  await button(page, '开始学习').click();
  await button(page, '继续').click();
  await button(page, '继续').click();
  const questions = page.getByRole('radiogroup');
  for (const [i, { answer }] of quiz.entries()) {
    await questions.nth(i).getByRole('radio').nth(answer).click();
  }
  for (const { zh } of practice?.checklist ?? []) {
    await expect(button(page, '完成课程')).toBeDisabled();
    await page.getByRole('checkbox', { name: zh }).click();
  }
  await button(page, '完成课程').click();
  await button(page, '返回课程').click();
  await expect(page.getByText(/^1\/\d+ 课 · /)).toBeVisible();
});

test('a chosen level leaves only its lessons', async ({ page, request }) => {
  await startSignedIn(page, request, 'spanish');
  await button(page, '学堂').click();
  await page.getByRole('tab', { name: '发音', exact: true }).click();
  await page.getByRole('button', { name: /^当前等级/ }).click();
  await page.getByRole('radio', { name: 'A2' }).click();
  await expect(page.getByRole('button', { name: /^第 \d+ 课，/ })).toHaveCount(3);
});
