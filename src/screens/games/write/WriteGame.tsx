import { ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { isWrongRound } from '../../../learning/practice/practiceSession';
import { CircleCheck, Hash, type Icon, PenLine } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GameScaffold, type GameScaffoldProps } from '../frame/GameScaffold';
import type { GameProps } from '../frame/gameProps';
import { PracticeFooterBar } from '../frame/PracticeFooterBar';
import { queueItem } from '../frame/queueItem';
import { GOOD_ACCURACY, ResultSummary } from '../frame/ResultSummary';
import type { RoundWords } from '../frame/useRoundWords';
import { useWriteGame } from './useWriteGame';
import { WordToWrite } from './WordToWrite';
import { WritingCard } from './WritingCard';

interface Props extends GameProps {
  list: RoundWords;
  bookId: string;
  texts: GameScaffoldProps;
  restart: { label: string; icon: Icon };
}

export function WriteGame({ texts, restart, ...props }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const game = useWriteGame(props);
  const { words } = props.list;
  const { completed, wrote, unread, finished } = game.run;
  const total = words.length;
  const frame = {
    ...texts,
    moreMenu: [{ ...restart, onPress: game.restart }],
    queue: words.map((word, i) =>
      queueItem(word, i < completed ? 'done' : i === completed ? 'current' : 'pending'),
    ),
  };
  const written = { label: t('game.wrote'), value: String(wrote), icon: CircleCheck, tint: colors.green };
  if (finished || !game.word) {
    const judged = total - unread;
    const accuracy = judged > 0 ? Math.round((100 * wrote) / judged) : null;
    return (
      <GameScaffold {...frame}>
        <ScrollView contentContainerStyle={styles.page}>
          <ResultSummary
            title={t('game.writeDone')}
            accuracy={accuracy}
            tint={(accuracy ?? 0) >= GOOD_ACCURACY ? colors.green : colors.olive}
            items={[{ label: t('game.total'), value: String(total), icon: Hash }, written]}
            message={game.message}
            restartTitle={t(isWrongRound(props.round) ? 'study.nextBatch' : 'game.writeAgain')}
            onRestart={game.goOn}
          />
        </ScrollView>
      </GameScaffold>
    );
  }
  return (
    <GameScaffold
      {...frame}
      metrics={[
        { label: t('game.current'), value: `${completed + 1}/${total}`, icon: PenLine, tint: colors.olive },
        written,
        { label: t('study.remaining'), value: String(total - completed), icon: Hash, tint: colors.amber },
      ]}
      footer={
        <PracticeFooterBar
          current={completed + 1}
          total={total}
          completed={completed}
          label={t('game.writeLabel')}
          tint={colors.olive}
        />
      }
    >
      <View style={[styles.page, styles.fill]}>
        <WordToWrite word={game.word} chars={game.chars} written={game.writing.progress.charIndex} />
        <WritingCard writing={game.writing} chars={game.chars} place={completed} onSkip={game.skip} />
      </View>
    </GameScaffold>
  );
}

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: 680,
    alignSelf: 'center',
    paddingHorizontal: 14,
    paddingVertical: 12,
    gap: 10,
  },
  fill: { flex: 1, minHeight: 0 },
});
