import { expect, test } from 'vitest';
import { transportFailed } from '../../core/api/clientEnvelopes';
import { useCurrentUiLocale } from '../../core/currentUiLocale';
import { UI_LOCALES } from '../../core/language';
import { recordingErrorKey } from './recordingErrors';

test.each<[unknown, string]>([
  [{ code: 409, errorCode: 'WORD_RECORDING_FULL', message: '' }, 'recording.fullError'],
  [{ code: 401, message: '网络请求失败' }, 'recording.authError'],
  [{ code: 400, message: '录音无效' }, 'recording.invalidError'],
  [new Error('Request Timeout'), 'recording.networkError'],
  [new Error('recording.permission'), 'recording.permission'],
  [new Error('recording.wall'), 'recording.saveError'],
  [undefined, 'recording.saveError'],
])('%j is told as %s', (failure, key) => {
  expect(recordingErrorKey(failure, 'recording.saveError')).toBe(key);
});

test('a broken connection is told as one in every language of the interface', () => {
  for (const locale of UI_LOCALES) {
    useCurrentUiLocale.setState({ locale });
    expect(recordingErrorKey({ ...transportFailed })).toBe('recording.networkError');
  }
});
