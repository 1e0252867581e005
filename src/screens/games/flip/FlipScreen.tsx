import { useEffect, useMemo, useState } from 'react';
import { useUserId } from '../../../core/queries/useUserId';
import { useUiLocale } from '../../../i18n/uiLocale';
import { getActiveBookDisplayName, getActiveLearningBookId } from '../../../learning/books/activeBook';
import { useActiveBook } from '../../../learning/books/useActiveBook';
import { type PracticeSession, takePracticeSession } from '../../../learning/practice/practiceSession';
import { FlipGame } from './FlipGame';
import { missedFlipWord } from './flipWord';
import { useFlipChoice } from './useFlipChoice';
import { useFlipPages } from './useFlipPages';
import { useGuestCards } from './useGuestCards';

/** Undefined until the page has looked for one; null when no round of missed words waits. */
function useMissedRound(): PracticeSession | null | undefined {
  const [round, setRound] = useState<PracticeSession | null>();
  // In an effect, because React may discard a first drawing, and the words would be gone.
  useEffect(() => {
    const waiting = takePracticeSession();
    setRound(waiting?.source === 'wrong_answers' ? waiting : null);
  }, []);
  return round;
}

/** Cards to flip through, the word on one side and its meaning on the other. */
export function FlipScreen() {
  const userId = useUserId();
  const round = useMissedRound();
  if (round === undefined) return null;
  if (round) return <MissedCards key={userId} userId={userId} round={round} />;
  return userId ? <BookCards key={userId} userId={userId} /> : <GuestCards />;
}

function MissedCards({ userId, round }: { userId: string; round: PracticeSession }) {
  const { t, locale } = useUiLocale();
  const choice = useFlipChoice(userId);
  const words = useMemo(() => round.words.map((word) => missedFlipWord(word, locale)), [round, locale]);
  return (
    <FlipGame
      isFixed
      cards={{ list: round.roundId, words, total: words.length }}
      choice={choice}
      bookName={t('study.wrongBook')}
    />
  );
}

function GuestCards() {
  const { t } = useUiLocale();
  const choice = useFlipChoice('');
  const cards = useGuestCards(choice.now);
  const { data: book } = useActiveBook();
  return (
    <FlipGame
      cards={cards}
      choice={choice}
      bookName={getActiveBookDisplayName(book) ?? t('study.browse.hint')}
    />
  );
}

function BookCards({ userId }: { userId: string }) {
  const { t } = useUiLocale();
  const choice = useFlipChoice(userId);
  const { data: book, isLoading, error, refetch } = useActiveBook();
  const bookId = getActiveLearningBookId(book);
  const pages = useFlipPages({ userId, bookId, bookType: book?.bookType }, choice.now);
  const cards = bookId ? pages : { ...pages, isLoading, error, retry: () => void refetch() };
  return (
    <FlipGame
      cards={cards}
      choice={choice}
      bookName={getActiveBookDisplayName(book) ?? t('study.browse.hint')}
    />
  );
}
