import { useLearner } from '../../../core/learner';
import { useUiLocale } from '../../../i18n/uiLocale';
import { getActiveLearningBookId } from '../../../learning/books/activeBook';
import { useActiveBook } from '../../../learning/books/useActiveBook';
import { useWriteWords } from '../../../learning/practice/useGameWords';
import { RotateCcw } from '../../../ui/icons';
import { GameScaffold } from '../frame/GameScaffold';
import type { GameProps } from '../frame/gameProps';
import { helpSteps } from '../frame/helpSteps';
import { useListOptions, useRoundWords } from '../frame/useRoundWords';
import { WriteGame } from './WriteGame';

/** The learner writes words by hand, character after character. */
export function WriteGameScreen(props: GameProps) {
  const { t } = useUiLocale();
  const isGuest = useLearner(({ status }) => status === 'guest');
  const book = useActiveBook();
  const bookId = getActiveLearningBookId(book.data) ?? '';
  const { enabled } = useListOptions(props.round);
  const list = useRoundWords(props.round, useWriteWords(bookId, enabled));
  const hasNoBook = !props.round && !isGuest && book.isSuccess && bookId === '';
  const texts = {
    title: t('game.write'),
    subtitle: t('game.writeSub'),
    closeLabel: t('game.exitWrite'),
    queueTitle: t('game.writeQueue'),
    queueSubtitle: t('game.writeQueueSub'),
    helpTitle: t('game.writeHelp'),
    helpSubtitle: t('game.writeHelpSub'),
    helpSteps: helpSteps(t, ['game.writeStep1', 'game.writeStep2', 'game.writeStep3', 'game.writeStep4']),
    emptyTitle: t('game.emptyWords'),
    emptyBody: t('game.writeEmptyBody'),
  };
  const restart = { label: t('game.restart'), icon: RotateCcw };
  if (list.words.length > 0) return <WriteGame {...props} {...{ list, bookId, texts, restart }} />;

  const menu = [{ ...restart, disabled: true, onPress() {} }];
  if (hasNoBook) return <GameScaffold {...texts} moreMenu={menu} empty />;
  if (!book.isError || isGuest || props.round) {
    return <GameScaffold {...texts} moreMenu={menu} {...list.frame} />;
  }
  return (
    <GameScaffold
      {...texts}
      moreMenu={menu}
      loading={book.isFetching}
      errorText={book.error.message || t('common.loadFailed')}
      onRetry={() => void book.refetch()}
    />
  );
}
