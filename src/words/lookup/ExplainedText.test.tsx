import { expect, test, vi } from 'vitest';

test('a lesson that quotes Mandarin offers only its own Cantonese words', async () => {
  // The edition is chosen once for all modules.
  vi.resetModules();
  (await import('../../core/edition')).activateAppVariant('cantonese');
  const { render, screen, waitFor } = await import('@testing-library/react');
  const { loadKnowledge } = await import('../../guest/knowledge/knowledgeAtHand');
  const { UiLocaleProvider } = await import('../../i18n/uiLocale');
  const { ThemeProvider } = await import('../../ui/theme/ThemeProvider');
  const { ExplainedText } = await import('./ExplainedText');
  const { LookupScope } = await import('./LookupScope');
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
