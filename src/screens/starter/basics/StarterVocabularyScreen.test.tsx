import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { screens } from '../screens';
import { StarterVocabularyScreen } from './StarterVocabularyScreen';

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));

test('who checks themselves goes on so with the next theme', async () => {
  await screens.StarterVocabulary?.();
  renderWithLayers(<StarterVocabularyScreen />);
  press(/问候/);
  fireEvent.click(screen.getByRole('tab', { name: '自测' }));
  press('全部主题');
  press(/数字/);
  expect(screen.getByRole('tab', { name: '自测' }).getAttribute('aria-selected')).toBe('true');
});
