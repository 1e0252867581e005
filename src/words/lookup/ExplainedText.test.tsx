import { render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { loadKnowledge } from '../../dictionary/knowledge/knowledgeAtHand';
import { UiLocaleProvider } from '../../i18n/uiLocale';
import { ThemeProvider } from '../../ui/theme/ThemeProvider';
import { ExplainedText } from './ExplainedText';
import { LookupScope } from './LookupScope';

vi.mock('../../core/edition', async (load) => {
  const edition = await load<typeof import('../../core/edition')>();
  return { ...edition, getAppConfig: () => edition.APP_CONFIGS.cantonese };
});

test('a lesson that quotes Mandarin offers only its own Cantonese words', async () => {
  await loadKnowledge();
  const text = '“多少”是“幾多”。';
  const lookups = [{ sourceToken: '幾多', lookupTerm: '幾多', meaning: '多少' }];
  const page = (quotesMandarin: boolean) => (
    <UiLocaleProvider>
      <ThemeProvider>
        <LookupScope language="yue" lookups={lookups} quotesMandarin={quotesMandarin}>
          <ExplainedText>{text}</ExplainedText>
        </LookupScope>
      </ThemeProvider>
    </UiLocaleProvider>
  );
  const offered = () => screen.queryAllByRole('button').map((word) => word.textContent);
  const { rerender } = render(page(false));
  await waitFor(() => expect(offered()).toEqual(['多少', '幾多']));
  rerender(page(true));
  expect(offered()).toEqual(['幾多']);
});
