/*
 * Renders the word list sheet over a small run of two review words and two new ones, and taps its
 * rows and filters. The run states come from the real reducer, so the tests also depend on which
 * words it lets a learner reach. The callbacks are mocks, and what they return decides whether the
 * sheet closes.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderWithLayers } from '../../../../ui/layers/renderWithLayers';
import { studyWord } from '../../stageFixture';
import { initialStudyFlowState, type StudyFlowAction, studyFlowReducer } from '../../studyFlow';
import { TodayWordListSheet } from './TodayWordListSheet';

const REVIEWS = ['1', '2'];
const NEW = ['3', '4'];
const words = new Map([...REVIEWS, ...NEW].map((id) => [id, studyWord(id, `단어${id}`)]));
const day: StudyFlowAction = { type: 'INIT', ids: [...REVIEWS, ...NEW], learnIds: NEW };
const run = (...actions: StudyFlowAction[]) =>
  [day, ...actions].reduce(studyFlowReducer, initialStudyFlowState);

/**
 * The row's label starts with the word and a full-width comma, so the pattern finds one row by its
 * word alone.
 */
const row = (id: string) => screen.getByRole('button', { name: new RegExp(`^단어${id}，`) });
const ordinals = () => screen.getAllByText(/^0\d$/).map(({ textContent }) => textContent);

function open(props: Partial<Parameters<typeof TodayWordListSheet>[0]> = {}) {
  // The given props come last and so replace these defaults, among them a jump that succeeds.
  const sheet = { onClose: vi.fn(), onSelectWord: vi.fn(() => true), state: run(), ...props };
  renderWithLayers(<TodayWordListSheet open wordsById={words} {...sheet} />);
  return { ...sheet, ready: screen.findByText('01') };
}

test('new words wait for the reviews, and keep their numbers when the others are hidden', async () => {
  const { ready, onSelectWord, onClose } = open();
  await ready;
  // Word 3 is new and both reviews are still unanswered, so its row cannot be tapped.
  expect(row('3')).toHaveProperty('disabled', true);
  expect(screen.getByText('先复习，再新学；新词学完后统一默写。')).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: '新学 2' }));
  // The numbers are given before the filter applies, hence 03 and 04 and not 01 and 02.
  expect(ordinals()).toEqual(['03', '04']);
  fireEvent.click(screen.getByRole('button', { name: '全部 4' }));
  fireEvent.click(row('2'));
  expect(onSelectWord).toHaveBeenCalledExactlyOnceWith('2', 'test');
  expect(onClose).toHaveBeenCalledOnce();
});

test('it stays open when the run cannot go to the word', async () => {
  // With both reviews answered the run moves on to learning, which makes word 4 a target for
  // learning.
  const answers = REVIEWS.map((id) => ({ type: 'TEST_NEXT', id, tier: 'good' }) as const);
  const { ready, onSelectWord, onClose } = open({ state: run(...answers), onSelectWord: vi.fn(() => false) });
  await ready;
  fireEvent.click(row('4'));
  expect(onSelectWord).toHaveBeenCalledExactlyOnceWith('4', 'learn');
  expect(onClose).not.toHaveBeenCalled();
});
