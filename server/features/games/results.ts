import type { WordResult } from '../../../src/core/records/practice';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import { type GameModule, recordGame } from '../../study/gameRounds';

const isResult = (entry: unknown): entry is WordResult => {
  const { wordId, isCorrect } = (entry ?? {}) as Partial<WordResult>;
  return typeof wordId === 'string' && typeof isCorrect === 'boolean';
};

/** The member that lists the answers; a game that posts word for word has its one answer in the post itself. */
function resultsIn({ input }: Call, list?: string): WordResult[] {
  const entries = list ? input.members[list] : [input.members];
  if (!Array.isArray(entries) || entries.length === 0 || !entries.every(isResult)) {
    throw new Refusal(400, '练习结果无效');
  }
  return entries.map(({ wordId, isCorrect }) => ({ wordId, isCorrect }));
}

const record = (module: GameModule, list?: string) => (call: Call) => {
  const { learner, language, input, now } = call;
  recordGame({
    userId: learner.id,
    language,
    module,
    results: resultsIn(call, list),
    mistakes: input.count('mistakeCount', 0),
    actionId: input.maybeShort('actionId'),
    now,
  });
};

export const eliminate = record('eliminate', 'results');
export const match = record('match', 'pairs');
export const typing = record('typing');
export const write = record('write');
export const origami = record('origami', 'results');
