import { useUiLocale } from '../../../i18n/uiLocale';
import { isWrongRound } from '../../../learning/practice/practiceSession';
import { CircleCheck, Hash, PenLine, RotateCcw } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GameScaffold, type GameScaffoldProps } from '../frame/GameScaffold';
import type { GameProps } from '../frame/gameProps';
import { PracticeFooterBar } from '../frame/PracticeFooterBar';
import type { RoundWords } from '../frame/useRoundWords';
import { FoldedCard } from './FoldedCard';
import { OrigamiResult } from './OrigamiResult';
import { answerOf, isRight, type OrigamiPhase, origamiQueue } from './origamiRound';
import { useOrigami } from './useOrigami';

const SUBTITLES = {
  testWord: 'game.origamiSide1',
  testMeaning: 'game.origamiSide2',
  verify: 'game.origamiVerify',
} as const satisfies Record<OrigamiPhase, string>;

interface Props extends GameProps {
  list: RoundWords;
  texts: GameScaffoldProps;
}

export function OrigamiGame({ texts, ...props }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const game = useOrigami(props);
  const { round, word, side } = game;
  const { words } = props.list;
  const frame = {
    ...texts,
    subtitle: t(SUBTITLES[round.phase]),
    queue: origamiQueue(round, words),
    moreMenu: [{ label: t('game.restart'), icon: RotateCcw, onPress: game.restart }],
  };
  if (!word) {
    return (
      <GameScaffold {...frame}>
        <OrigamiResult
          round={round}
          words={words}
          message={game.message}
          restartTitle={t(isWrongRound(props.round) ? 'study.nextBatch' : 'game.restart')}
          onRestart={game.finish}
        />
      </GameScaffold>
    );
  }
  const place = round.index + 1;
  const known = words.filter((one) => isRight(answerOf(round, one.id, side).text, one, side)).length;
  return (
    <GameScaffold
      {...frame}
      metrics={[
        { label: t('game.current'), value: `${place}/${words.length}`, icon: PenLine, tint: colors.olive },
        { label: t('game.remembered'), value: String(known), icon: CircleCheck, tint: colors.green },
        {
          label: t('game.toConsolidate'),
          value: String(words.length - known),
          icon: Hash,
          tint: colors.amber,
        },
      ]}
      footer={
        <PracticeFooterBar
          current={place}
          total={words.length}
          completed={round.index}
          label={t(side === 'word' ? 'game.origamiStep1' : 'game.origamiStep2')}
          tint={colors.olive}
        />
      }
    >
      <FoldedCard game={game} word={word} isLast={place === words.length} />
    </GameScaffold>
  );
}
