import { expect, test } from 'vitest';
import type { OnboardingPrefsState } from './answers';
import { type FlowEvent, type FlowState, firstState, flowReducer } from './flowState';

const ANSWERS: OnboardingPrefsState = {
  purposes: [],
  level: 'zero',
  goal: 10,
  reminderTime: '20:00',
  reminderEnabled: true,
};
const go = (events: FlowEvent['type'][], state = firstState(ANSWERS)) =>
  events.reduce((reached, type) => flowReducer(reached, { type } as FlowEvent), state);
const place = ({ stage, page, step }: FlowState) =>
  ({ features: `tour ${page}`, prefs: `step ${step}`, welcome: stage, generating: stage })[stage];

test.each([
  ['the tour, and back to the greeting', ['next', 'back'], 'welcome'],
  ['from the greeting past the tour', ['skip'], 'step 1'],
  ['from a page of the tour past the rest', ['next', 'next', 'skip'], 'step 1'],
  ['all pages of the tour', ['next', 'next', 'next', 'next', 'next'], 'step 1'],
  ['back from the first question to the last page', ['skip', 'back'], 'tour 3'],
  ['no further without a purpose', ['skip', 'next'], 'step 1'],
  ['past the questions to the books', ['skip', 'skip'], 'step 4'],
  ['nothing moves while the plan is saved', ['skip', 'skip', 'next', 'back', 'skip'], 'generating'],
] as [string, FlowEvent['type'][], string][])('%s', (_, events, reached) => {
  expect(place(go(events))).toBe(reached);
});

test('answers survive every move, and a refused book brings the learner back to the list', () => {
  let state = go(['skip']);
  state = flowReducer(state, { type: 'answer', answers: { purposes: ['travel', 'media'], goal: 35 } });
  state = go(['next', 'next', 'back', 'back', 'back', 'next', 'skip'], state);
  state = flowReducer(state, { type: 'chooseBook', bookId: 'kitchen' });
  expect(place(state)).toBe('step 4');
  expect(state.answers).toEqual({ ...ANSWERS, purposes: ['travel', 'media'], goal: 35 });

  state = flowReducer(go(['next'], state), { type: 'bookRefused', message: 'no' });
  expect([place(state), state.error, state.bookId, state.direction]).toEqual(['step 4', 'no', 'kitchen', -1]);
  expect(go(['back'], state).error).toBeUndefined();
});
