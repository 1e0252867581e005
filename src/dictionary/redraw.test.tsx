import { act, render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useCurrentUiLocale } from '../core/currentUiLocale';
import { UiLocaleProvider, useUiLocale } from '../i18n/uiLocale';
import { loadBuiltInBook } from './builtInBook';

vi.mock('../data/outlines/words', async () =>
  (await import('./builtInWordsFixture')).builtInWords('kr', 200),
);

let drawn = 0;

function Unrelated() {
  drawn += 1;
  return useUiLocale().t('common.back');
}

test('twenty themes loaded one after another draw no other component anew', async () => {
  useCurrentUiLocale.setState({ locale: 'en' });
  render(<Unrelated />, { wrapper: UiLocaleProvider });
  const before = drawn;
  await act(loadBuiltInBook);
  expect(drawn).toBe(before);
});
