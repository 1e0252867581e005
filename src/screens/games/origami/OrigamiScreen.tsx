import { useUiLocale } from '../../../i18n/uiLocale';
import { useOrigamiWords } from '../../../learning/practice/useGameWords';
import { RotateCcw } from '../../../ui/icons';
import { GameScaffold } from '../frame/GameScaffold';
import type { GameProps } from '../frame/gameProps';
import { helpSteps } from '../frame/helpSteps';
import { useListOptions, useRoundWords } from '../frame/useRoundWords';
import { OrigamiGame } from './OrigamiGame';

/** Words recalled from memory on a folded paper: first the word, then its meaning. */
export function OrigamiScreen(props: GameProps) {
  const { t } = useUiLocale();
  const list = useRoundWords(props.round, useOrigamiWords(useListOptions(props.round)));
  const texts = {
    title: t('study.gameOrigami'),
    closeLabel: t('game.exitOrigami'),
    queueTitle: t('game.origamiQueue'),
    queueSubtitle: t('game.origamiQueueSub'),
    helpTitle: t('game.origamiHelp'),
    helpSubtitle: t('game.origamiHelpSub'),
    helpSteps: helpSteps(t, [
      'game.origamiStep1',
      'game.origamiStep2',
      'game.origamiStep3',
      'game.origamiStep4',
    ]),
    emptyTitle: t('game.emptyWords'),
    emptyBody: t('game.origamiEmptyBody'),
  };
  if (list.words.length > 0) return <OrigamiGame {...props} list={list} texts={texts} />;
  const menu = [{ label: t('game.restart'), icon: RotateCcw, disabled: true, onPress() {} }];
  return <GameScaffold {...texts} subtitle={t('game.origamiSide1')} moreMenu={menu} {...list.frame} />;
}
