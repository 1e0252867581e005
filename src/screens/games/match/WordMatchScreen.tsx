import { useUiLocale } from '../../../i18n/uiLocale';
import { useEliminateWords } from '../../../learning/practice/useGameWords';
import { GameScaffold } from '../frame/GameScaffold';
import type { GameProps } from '../frame/gameProps';
import { helpSteps } from '../frame/helpSteps';
import { useListOptions, useRoundWords } from '../frame/useRoundWords';
import { WordMatchGame } from './WordMatchGame';

/** Words on the left, meanings on the right: each finds its other half. */
export function WordMatchScreen(props: GameProps) {
  const { t } = useUiLocale();
  const list = useRoundWords(props.round, useEliminateWords(useListOptions(props.round)));
  const texts = {
    title: t('study.gameMatch'),
    subtitle: t('game.matchSub'),
    closeLabel: t('game.exitMatch'),
    queueTitle: t('game.matchQueue'),
    queueSubtitle: t('game.matchQueueSub'),
    helpTitle: t('game.matchHelp'),
    helpSubtitle: t('game.matchHelpSub'),
    helpSteps: helpSteps(t, ['game.matchStep1', 'game.matchStep2', 'game.matchStep3', 'game.matchStep4']),
    emptyTitle: t('game.emptyWords'),
    emptyBody: t('game.matchEmptyBody'),
  };
  if (list.words.length === 0) return <GameScaffold {...texts} {...list.frame} />;
  return <WordMatchGame {...props} list={list} texts={texts} />;
}
