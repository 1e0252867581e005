import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { queryClient } from '../../../core/queries/queryClient';
import { isGrammarOutlineLoaded } from '../../../courses/grammarPoints';
import { grammar } from '../../../data/outlines/grammar';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { screens } from '../screens';
import { StarterGrammarScreen } from './StarterGrammarScreen';

const navigation = { isFocused: () => true, addListener: () => () => {} };

async function openGrammar(unitId: string) {
  await screens.StarterGrammar?.();
  renderWithLayers(
    <QueryClientProvider client={queryClient}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={{ key: 'a', name: 'b', params: { unitId } }}>
          <StarterGrammarScreen />
        </NavigationRouteContext>
      </NavigationContext>
    </QueryClientProvider>,
  );
}

afterEach(() => vi.restoreAllMocks());

test('when the built-in course fails to load, its stand-by is shown', async () => {
  vi.spyOn(grammar, 'kr').mockRejectedValue(new Error('offline'));
  await openGrammar('frame');
  await screen.findByText('hanguk eumsigeul meogeoyo');
  expect(isGrammarOutlineLoaded('kr')).toBe(false);
  expect(screen.queryByRole('button', { name: '重试' })).toBeNull();
});

test('a point whose file fails to load has the texts of the stand-by', async () => {
  const { lessons } = await grammar.kr();
  vi.spyOn(lessons, 'at').mockRejectedValue(new Error('offline'));
  await openGrammar('particles');
  await screen.findByText('hakgyo ape isseoyo');
  expect(isGrammarOutlineLoaded('kr')).toBe(true);
});
