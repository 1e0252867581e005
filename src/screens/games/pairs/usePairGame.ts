import { useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import { haptics } from '../../../core/device/haptics';
import { useUserId } from '../../../core/queries/useUserId';
import type { ApiEnvelope } from '../../../core/records/envelope';
import type { GameResult, WordResult } from '../../../core/records/practice';
import { useUiLocale } from '../../../i18n/uiLocale';
import { isWrongRound } from '../../../learning/practice/practiceSession';
import { announce } from '../../../platform/announce';
import type { GameProps } from '../frame/gameProps';
import { useResults } from '../frame/useResults';
import type { RoundWords } from '../frame/useRoundWords';
import { dealBoard, isCleared, type PairBoard, pairAccuracy, pairQueue, pickCard } from './pairBoard';

/** Missed words come in boards of ten; any other list fills a single board. */
const BOARD_SIZE = 10;

/** What every pair game tells the server about a board. */
export interface BoardResult extends GameResult {
  courseId: string;
  words: WordResult[];
  mistakes: number;
}

interface PairGame extends GameProps {
  list: RoundWords;
  /** Part of the result's id, by which the server recognises it when it is sent twice. */
  name: string;
  /** How long two cards that do not fit stay marked. */
  wrongMs: number;
  post(result: BoardResult): Promise<ApiEnvelope>;
  /** Called for every pair that a signed-in learner finds. */
  onPair?(): void;
  /** On the result card, where the same words are played again. */
  againTitle: string;
}

/** A board of words and meanings, dealt again and again. The result of each cleared board is sent to the server. */
export function usePairGame(game: PairGame) {
  const { list, round, name } = game;
  const { t } = useUiLocale();
  const userId = useUserId();
  const isMissed = isWrongRound(round);
  const boardAt = (slice: number) =>
    isMissed ? list.words.slice(slice * BOARD_SIZE, (slice + 1) * BOARD_SIZE) : list.words;
  const [slice, setSlice] = useState(0);
  const words = boardAt(slice);
  const hasMore = isMissed && (slice + 1) * BOARD_SIZE < list.words.length;

  const [store] = useState(() => createStore<PairBoard>(() => dealBoard(words)));
  const board = useStore(store);
  const results = useResults(game.post, { mustArrive: isMissed });

  function tell({ mistakes }: PairBoard): void {
    const result: BoardResult = {
      userId,
      courseId: list.courseId,
      source: round?.source,
      languageCode: round?.languageCode,
      actionId: isMissed ? `${round?.roundId}:${name}:${slice}` : undefined,
      words: words.map(({ id }) => ({ wordId: id, isCorrect: true })),
      mistakes,
    };
    results.send(result, words.length);
  }

  const owner = useRef({ game, userId, tell, t });
  useLayoutEffect(() => {
    owner.current = { game, userId, tell, t };
  });
  /** Always the same function, so that a tap redraws no other cards. */
  const [pick] = useState(() => (id: string) => {
    const before = store.getState();
    const after = pickCard(before, id);
    store.setState(after, true);
    const { game, userId, tell, t } = owner.current;
    if (after.mistakes > before.mistakes) {
      haptics.error();
      announce(`${t('game.mistakes')} ${after.mistakes}`);
      setTimeout(() => store.setState({ wrong: [] }), game.wrongMs);
    }
    if (after.cleared === before.cleared) return;
    haptics.success();
    announce(t('game.matched'));
    if (userId === '') return;
    game.onPair?.();
    if (isCleared(after)) tell(after);
  });

  function goOn(): void {
    if (results.isSending) return;
    if (isMissed && !hasMore) {
      game.onNextWrongRound();
      return;
    }
    const next = isMissed ? slice + 1 : slice;
    results.reset();
    setSlice(next);
    store.setState(dealBoard(boardAt(next)), true);
  }

  const isDone = isCleared(board);
  const next = isMissed ? t('study.nextBatch') : game.againTitle;
  return {
    board,
    words,
    pick,
    isDone,
    /** The pairs found in the whole list so far. Earlier boards were all full ones. */
    found: slice * BOARD_SIZE + board.cleared,
    frame: {
      queue: pairQueue(words, board),
      errorText: results.errorText,
      onRetry: results.retrySubmit,
    },
    result: {
      accuracy: pairAccuracy(words.length, board.mistakes),
      message: results.message,
      restartTitle: results.isSending ? t('study.nextBatchLoading') : next,
      onRestart: goOn,
    },
  };
}
