import { useUiLocale } from '../../../i18n/uiLocale';
import { useEliminateWords } from '../../../learning/practice/useGameWords';
import { GameScaffold } from '../frame/GameScaffold';
import type { GameProps } from '../frame/gameProps';
import { helpSteps } from '../frame/helpSteps';
import { useListOptions, useRoundWords } from '../frame/useRoundWords';
import { EliminateGame } from './EliminateGame';

/** Every word and every meaning is a card; the learner clears the board pair by pair. */
export function EliminateScreen(props: GameProps) {
  const { t } = useUiLocale();
  const list = useRoundWords(props.round, useEliminateWords(useListOptions(props.round)));
  const texts = {
    title: t('study.gameEliminate'),
    subtitle: t('game.eliminateSub'),
    closeLabel: t('game.exitEliminate'),
    queueTitle: t('game.eliminateQueue'),
    queueSubtitle: t('game.eliminateQueueSub'),
    helpTitle: t('game.eliminateHelp'),
    helpSubtitle: t('game.eliminateHelpSub'),
    helpSteps: helpSteps(t, [
      'game.elimStep1',
      'game.elimStep2',
      'game.elimStep3',
      'game.elimStep4',
      'game.elimStep5',
    ]),
    emptyTitle: t('game.emptyWords'),
    emptyBody: t('game.elimEmptyBody'),
  };
  if (list.words.length === 0) return <GameScaffold {...texts} {...list.frame} />;
  return <EliminateGame {...props} list={list} texts={texts} />;
}
