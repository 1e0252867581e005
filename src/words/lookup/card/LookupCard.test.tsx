import { render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { UiLocaleProvider } from '../../../i18n/uiLocale';
import { ThemeProvider } from '../../../ui/theme/ThemeProvider';
import { LookupCard } from './LookupCard';

vi.mock('../../../core/edition', async (load) => {
  const edition = await load<typeof import('../../../core/edition')>();
  return { ...edition, getAppConfig: () => edition.APP_CONFIGS.japanese };
});

test.each([
  ['読んだ', '読む', '读', 'ready', 1],
  ['読みた', '読みた', null, 'missing', 0],
] as const)(
  'the card of %s offers to speak only what was recorded',
  (query, term, meaning, status, speakers) => {
    render(
      <UiLocaleProvider>
        <ThemeProvider>
          <LookupCard presentation={{ query, term, meaning, status }} onClose={() => {}} />
        </ThemeProvider>
      </UiLocaleProvider>,
    );
    expect(screen.queryAllByRole('button', { name: /^播放/ })).toHaveLength(speakers);
  },
);
