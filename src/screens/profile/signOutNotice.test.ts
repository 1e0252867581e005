/*
 * Checks that 700 seconds heard on one day put the radio check-in at the end of the notice, while
 * 20 seconds, less than a minute, add nothing.
 */
import { expect, test } from 'vitest';
import { useLearner } from '../../core/learner';
import { storage } from '../../core/storage/storage';
import { signOutNotice } from './signOutNotice';

test.each([
  [{ '2027-03-14': 700, '2027-03-15': 20 }, '退出后会删除：听力打卡'],
  [{ '2027-03-15': 20 }, '学习进度已保存在账号里，随时可以回来继续。'],
])('what was heard on %j ends the notice with "%s"', async (seconds, end) => {
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  storage.setItem('radio:v1:7:kr', JSON.stringify({ seconds }));
  expect((await signOutNotice()).endsWith(end)).toBe(true);
});
