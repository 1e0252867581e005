/*
 * Asks for quiz material under one common path and leaves the data of each answer as `unknown`.
 * Methods that need just a word or just its id are built by two small factories.
 */
import { apiClient } from '../api/apiClient';

const LEARN = '/api/words/vocabulary/learn';
const post = (path: string, body: object) => apiClient.post<unknown>(`${LEARN}/${path}`, body);

/**
 * Returns a method tied to one path: `forWord('list-hiragana-answers')` gives a function that
 * posts `{ word }` there.
 */
const forWord = (path: string) => (word: string) => post(path, { word });
/**
 * Expects the id, not the written word; both are strings, so the compiler will not notice a
 * mix-up.
 */
const forWordId = (path: string) => (wordId: string) => post(path, { wordId });

/**
 * Quizzes that the server makes from a word.
 * @public So far, the games make their own questions, in `screens/games/`.
 */
export const learnApi = {
  listWord: (request: object) => post('list-word', request),
  listHiraganaAnswer: forWord('list-hiragana-answers'),
  listKannjiAnswer: forWord('list-kannji-answers'),
  listKatakanaAnswer: forWord('list-katakana-answers'),
  getAKannjiExample: forWordId('get-a-kannji-example'),
  get3KannjiExample: forWordId('get-3-kannji-example'),
  getDistractorAnswers: forWordId('distractor-answers'),
  getSentenceQuiz: forWordId('sentence-quiz'),
  getContextSentenceQuiz: forWordId('context-sentence-quiz'),
  getQuizOptions: (wordId: string, quizType: string) => post('quiz-options', { wordId, quizType }),
  batchGetQuizOptions: (wordIds: string[], quizType: string) =>
    post('batch-quiz-options', { wordIds, quizType }),
  // The one GET here, so it goes round `post`.
  getDailyQuote: () => apiClient.get<unknown>(`${LEARN}/daily-quote`),
};
