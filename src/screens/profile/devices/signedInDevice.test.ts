import { afterEach, expect, test, vi } from 'vitest';
import { chromeT } from '../../../i18n/uiLocale';
import { relativeDate } from './relativeDate';
import { deviceDetail, deviceName, normalizeDevice } from './signedInDevice';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each([
  [90, '1分钟前', '1 minute ago'],
  [150, '2分钟前', '2 minutes ago'],
  [59, '59秒钟前', '59 seconds ago'],
  [86_400, '昨天', 'yesterday'],
  [-20, '现在', 'now'],
])('%i seconds ago reads "%s"', (seconds, chinese, english) => {
  vi.useFakeTimers();
  const stamp = new Date(Date.now() - seconds * 1000).toISOString();
  expect(relativeDate(stamp, 'zh-CN', '')).toBe(chinese);
  expect(relativeDate(stamp, 'en', '')).toBe(english);
});

test.each([
  [-20, '刚刚', 'Just now'],
  [3599, '59 分钟前', '59 min ago'],
  [3600, '1 小时前', '1 h ago'],
  [86_400, '1 天前', '1 day ago'],
])('an engine that has no words for %i seconds ago gets ours', (seconds, chinese, english) => {
  vi.useFakeTimers();
  vi.stubGlobal('Intl', {});
  const stamp = new Date(Date.now() - seconds * 1000).toISOString();
  expect(relativeDate(stamp, 'zh-CN', '')).toBe(chinese);
  expect(relativeDate(stamp, 'en', '')).toBe(english);
});

test('without a readable time there is the stamp itself, or the text for none', () => {
  expect([relativeDate(null, 'en', 'No record'), relativeDate('soon', 'en', '')]).toEqual([
    'No record',
    'soon',
  ]);
});

test('a device is known by what its server tells, older names included', () => {
  const older = normalizeDevice({ id: 'a', current: true, lastActiveAt: '2026-01-02', appVersion: '1.2' });
  expect(older).toMatchObject({ isCurrent: true, lastSeenAt: '2026-01-02', platform: 'ios' });
  expect([deviceName(older, chromeT), deviceDetail(older, 'en')]).toEqual(['iOS 设备', 'iOS App · v1.2']);
  expect(normalizeDevice({ isCurrent: false, current: true }).isCurrent).toBe(false);
});
