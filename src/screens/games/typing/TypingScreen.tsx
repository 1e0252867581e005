import { useState } from 'react';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { getActiveLearningBookId } from '../../../learning/books/activeBook';
import { useActiveBook } from '../../../learning/books/useActiveBook';
import { useTypingWords } from '../../../learning/practice/useGameWords';
import { PlanSettingsSheet } from '../../books/settings/PlanSettingsSheet';
import { GameScaffold } from '../frame/GameScaffold';
import type { GameProps } from '../frame/gameProps';
import { helpSteps } from '../frame/helpSteps';
import { useListOptions, useRoundWords } from '../frame/useRoundWords';
import { TypingGame } from './TypingGame';
import { isLatinScript } from './typeableWord';

/** The learner types words, in their own script or in Latin letters. */
export function TypingScreen(props: GameProps) {
  const { t } = useUiLocale();
  const { data: book, isLoading } = useActiveBook();
  const bookId = props.round?.bookId ?? getActiveLearningBookId(book) ?? '';
  const { enabled } = useListOptions(props.round);
  const list = useRoundWords(props.round, useTypingWords(bookId, enabled && !isLoading));
  const [showsSettings, setShowsSettings] = useState(false);
  const texts = {
    title: t('study.gameTyping'),
    subtitle: t('game.typingSub'),
    closeLabel: t('game.exitTyping'),
    queueTitle: t('game.typingQueue'),
    queueSubtitle: t('game.typingQueueSub'),
    helpTitle: t('game.typingHelp'),
    helpSubtitle: t('game.typingHelpSub'),
    helpSteps: helpSteps(t, [
      // Only where there is a choice of how to type.
      ...(isLatinScript(getLearningLanguage()) ? [] : (['game.typingStep1'] as const)),
      'game.typingStep2',
      'game.typingStep3',
      'game.typingStep4',
    ]),
    emptyTitle: t('game.emptyWords'),
    emptyBody: t('game.typingEmptyBody'),
    onOpenSettings: () => setShowsSettings(true),
  };
  return (
    <>
      {list.words.length === 0 ? (
        <GameScaffold {...texts} {...list.frame} />
      ) : (
        <TypingGame {...props} list={list} bookId={bookId} texts={texts} />
      )}
      <PlanSettingsSheet open={showsSettings} onClose={() => setShowsSettings(false)} />
    </>
  );
}
