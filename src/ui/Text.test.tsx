import { render, screen } from '@testing-library/react';
import { Fragment, type ReactNode } from 'react';
import { expect, test } from 'vitest';
import { Lock } from './icons';
import { renderWithLayers } from './layers/renderWithLayers';
import { SearchField } from './SearchField';
import { AppMultilineField } from './settings/AppMultilineField';
import { AppTextFieldRow } from './settings/AppTextFieldRow';
import { Text } from './Text';

/** Each piece of the text with the font that draws it. */
function drawn(node: ReactNode): string[] {
  const { container } = render(node);
  const walker = document.createTreeWalker(container, NodeFilter.SHOW_TEXT);
  const pieces: string[] = [];
  while (walker.nextNode()) {
    const { fontFamily, fontWeight } = getComputedStyle(walker.currentNode.parentElement as HTMLElement);
    pieces.push(`${walker.currentNode.textContent}|${fontFamily.split(',')[0]}|${fontWeight}`);
  }
  return pieces;
}

test('a text without a family is drawn by the interface file of its weight', () => {
  expect(drawn(<Text>单词</Text>)).toEqual(['单词|NotoSansSC-Regular|400']);
  expect(drawn(<Text style={[{ fontWeight: '500' }]}>单词</Text>)).toEqual(['单词|NotoSansSC-Medium|500']);
  expect(drawn(<Text style={{ fontWeight: 'bold' }}>单词</Text>)).toEqual(['单词|NotoSansSC-Bold|700']);
});

test('a family of the system keeps its weight', () => {
  expect(drawn(<Text style={{ fontFamily: 'sans-serif', fontWeight: '700' }}>สวัสดี</Text>)).toEqual([
    'สวัสดี|sans-serif|700',
  ]);
});

test('Hangul and Chinese in one Korean text are drawn by their own files, at any depth', () => {
  const text = (
    <Text style={{ fontFamily: 'NotoSansKR-Bold' }}>
      한국
      <Fragment key="outer">
        们<Fragment key="inner">{42}</Fragment>
      </Fragment>
      <Text style={{ fontFamily: 'NotoSansSC-Regular' }}>们</Text>
    </Text>
  );
  expect(drawn(text)).toEqual([
    '한국|NotoSansKR-Bold|700',
    '们|NotoSansSC-Bold|700',
    '42|NotoSansKR-Bold|700',
    '们|NotoSansSC-Regular|400',
  ]);
});

test('a word that a learner types is drawn by the same files as one to read', () => {
  const field = { label: '', value: '词', onChangeText: () => {} };
  renderWithLayers(
    <>
      <Text>词</Text>
      <SearchField {...field} placeholder="" clearLabel="" />
      <AppTextFieldRow {...field} icon={Lock} />
      <AppMultilineField {...field} />
    </>,
  );
  const { fontFamily } = getComputedStyle(screen.getByText('词', { ignore: 'textarea' }));
  expect(screen.getAllByRole('textbox').map((typed) => getComputedStyle(typed).fontFamily)).toEqual(
    Array(3).fill(fontFamily),
  );
});

test.each([
  ['안녕, 지우야!', 'ko'],
  ['ありがとう。', 'ja'],
  ['สวัสดี', 'th'],
  ['привет', 'ru'],
  ['て形', null],
  ['谢谢', null],
])('%s is read aloud in the language of its script: %s', (text, language) => {
  render(<Text>{text}</Text>);
  expect(screen.getByText(text).getAttribute('lang')).toBe(language);
});
