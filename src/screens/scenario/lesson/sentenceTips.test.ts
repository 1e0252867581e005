import { expect, test } from 'vitest';
import type { PracticalLesson } from '../../../courses/scenario/records';
import { tipFor } from './sentenceTips';

const water = { title: '要水', explanation: '', exampleTarget: 'ขอน้ำครับ' };
const sugar = { title: '不放糖', explanation: '“ใส่”是放', exampleTarget: 'ไม่ใส่น้ำตาลครับ' };
const lesson = { usageTips: [water, sugar] } as unknown as PracticalLesson;
const lines = ['สวัสดีครับ', 'ขอบคุณครับ', 'ใส่พริกไหมครับ', 'ไม่เป็นไรค่ะ'];
const tip = (target: string, forms: string[]) =>
  tipFor({ lesson, lines, language: 'th' }, { target, translation: '', note: '行礼' }, forms, '说明')?.title;

test('a sentence gets the tip that speaks of a word of its own, not one that shares any other word with it', () => {
  expect(tip('ใส่พริกไหมครับ', ['ใส่', 'พริก', 'ครับ'])).toBe('不放糖');
  expect(tip('สวัสดีครับ', ['สวัสดี', 'ครับ'])).toBe('说明');
  expect(tip('ขอน้ำครับ', ['ครับ'])).toBe('要水');
  expect(tip('น้ำตาลหมดค่ะ', ['น้ำตาล'])).toBe('说明');
});
