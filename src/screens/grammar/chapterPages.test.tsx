import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../core/endpoints/fakeServer';
import { queryClient } from '../../core/queries/queryClient';
import { fetchMessages } from '../../i18n/messages';
import { renderWithLayers } from '../../ui/layers/renderWithLayers';
import { GrammarPracticeScreen } from './practice/GrammarPracticeScreen';
import { GrammarReaderScreen } from './reader/GrammarReaderScreen';

const lesson = { version: 2, title: 'て', pattern: 'て', steps: null, examples: null, quizzes: [{}] };
const chapter = { title: 'て', subcategoryId: null, difficulty: null, inlineLookups: null };
const written = { ...chapter, content: JSON.stringify(lesson) };
const navigation = { isFocused: () => true, addListener: () => () => {}, canGoBack: () => true };

beforeEach(() => queryClient.clear());

test.each<[string, unknown, ComponentType, string]>([
  ['no chapter', null, GrammarReaderScreen, '本章还没有内容'],
  ['no chapter', null, GrammarPracticeScreen, '本章还没有练习'],
  ['a chapter without a text', { ...chapter, content: null }, GrammarReaderScreen, '本章还没有内容'],
  ['a lesson without its lists', written, GrammarReaderScreen, '语法详解'],
  ['a lesson without its lists', written, GrammarPracticeScreen, 'Q1'],
])('answered with %s, a page still says what there is', async (_what, answer, Page, text) => {
  await fetchMessages();
  fakeServer(() => answer);
  renderWithLayers(
    <NavigationContext value={navigation as never}>
      <NavigationRouteContext value={{ key: 'a', name: 'b', params: { chapterId: 'ch_ja_te' } }}>
        <Page />
      </NavigationRouteContext>
    </NavigationContext>,
  );
  expect(await screen.findByText(text)).toBeTruthy();
});
