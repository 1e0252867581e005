import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { ExampleSentence } from './ExampleSentence';

test('a line with readings shows them above the kanji, and is one sentence for screen readers', () => {
  renderWithLayers(
    <ExampleSentence
      forceFurigana
      showSpeak={false}
      text="本を読む"
      roman="ほんをよむ"
      meaning="读书"
      ttsLang="ja"
    />,
  );
  const line = screen.getByRole('img', { name: '本を読む' });
  expect(line.textContent?.replaceAll(' ', '')).toBe('ほん本をよ読む');
  expect(screen.queryByText('ほんをよむ')).toBeNull();
  expect(screen.queryByRole('button', { name: '播放发音' })).toBeNull();
});
