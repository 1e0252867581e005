import type { OnboardingPrefsState } from './answers';

const TOUR_PAGES = 4;
export const STEPS = 4;
/** The purpose of learners who give none. */
const USUAL_PURPOSE = 'media';

export interface FlowState {
  stage: 'welcome' | 'features' | 'prefs' | 'generating';
  /** The direction of the last move: 1 is forward. */
  direction: 1 | -1;
  /** The page of the tour, from 0. */
  page: number;
  /** The number of the question, from 1. */
  step: number;
  answers: OnboardingPrefsState;
  bookId?: string;
  error?: string;
}

export type FlowEvent =
  | { type: 'next' | 'back' | 'skip' }
  | { type: 'answer'; answers: Partial<OnboardingPrefsState> }
  | { type: 'chooseBook'; bookId: string }
  | { type: 'bookRefused'; message: string };

export const firstState = (answers: OnboardingPrefsState): FlowState => ({
  stage: 'welcome',
  direction: 1,
  page: 0,
  step: 1,
  answers,
});

/** The first question needs an answer; the others have one from the start. */
export const canGoOn = ({ stage, step, answers }: FlowState): boolean =>
  stage !== 'prefs' || step !== 1 || answers.purposes.length > 0;

type Move = Partial<Pick<FlowState, 'stage' | 'page' | 'step' | 'answers'>>;

function forward({ stage, page, step }: FlowState): Move {
  if (stage === 'welcome') return { stage: 'features', page: 0 };
  if (stage === 'prefs') return step < STEPS ? { step: step + 1 } : { stage: 'generating' };
  return page < TOUR_PAGES - 1 ? { page: page + 1 } : { stage: 'prefs', step: 1 };
}

function backward({ stage, page, step }: FlowState): Move {
  if (stage === 'features') return page > 0 ? { page: page - 1 } : { stage: 'welcome' };
  return step > 1 ? { step: step - 1 } : { stage: 'features', page: TOUR_PAGES - 1 };
}

/** Past the other questions to the book, which nobody can choose for the learner. */
function skipPrefs({ answers }: FlowState): Move {
  const purposes = answers.purposes.length > 0 ? answers.purposes : [USUAL_PURPOSE];
  return { step: STEPS, answers: { ...answers, purposes } };
}

/** All state changes of the first run. While the plan is being saved, only a refusal changes anything. */
export function flowReducer(state: FlowState, event: FlowEvent): FlowState {
  const { answers } = state;
  const move = (to: Move, direction: 1 | -1 = 1) => ({ ...state, ...to, direction, error: undefined });
  if (event.type === 'answer') return { ...state, answers: { ...answers, ...event.answers } };
  if (event.type === 'chooseBook') return { ...state, bookId: event.bookId };
  if (event.type === 'bookRefused') {
    return { ...move({ stage: 'prefs', step: STEPS }, -1), error: event.message };
  }
  if (state.stage === 'generating') return state;
  if (event.type === 'next') return canGoOn(state) ? move(forward(state)) : state;
  if (event.type === 'skip')
    return move(state.stage === 'prefs' ? skipPrefs(state) : { stage: 'prefs', step: 1 });
  return state.stage === 'welcome' ? state : move(backward(state), -1);
}
