import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { eliminateApi } from '../../../core/endpoints/eliminateApi';
import { useUiLocale } from '../../../i18n/uiLocale';
import { awardXp } from '../../../learning/practice/experiencePoints';
import { Grid2x2, Hand, Sparkles, TriangleAlert } from '../../../ui/icons';
import { getResponsiveLayout } from '../../../ui/responsive';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { GameScaffold, type GameScaffoldProps } from '../frame/GameScaffold';
import type { GameProps } from '../frame/gameProps';
import { PracticeFooterBar } from '../frame/PracticeFooterBar';
import { GOOD_ACCURACY, ResultSummary } from '../frame/ResultSummary';
import type { RoundWords } from '../frame/useRoundWords';
import { BoardCard, cardState } from '../pairs/BoardCard';
import type { PairBoard } from '../pairs/pairBoard';
import { type BoardResult, usePairGame } from '../pairs/usePairGame';

interface Props extends GameProps {
  list: RoundWords;
  texts: GameScaffoldProps;
}

const post = ({ words, mistakes, ...result }: BoardResult) =>
  eliminateApi.submitEliminateResult({ ...result, results: words, elapsedTime: 0, mistakeCount: mistakes });

export function EliminateGame({ texts, ...props }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const game = usePairGame({
    ...props,
    name: 'eliminate',
    wrongMs: 500,
    post,
    onPair: () => awardXp(true, 'eliminate'),
    againTitle: t('game.reshuffle'),
  });
  const { board, words, result } = game;
  const mistakes = {
    label: t('game.mistakes'),
    value: String(board.mistakes),
    icon: TriangleAlert,
    tint: colors.red,
  };
  if (game.isDone) {
    const pairs = { label: t('game.pairs'), value: String(words.length), icon: Grid2x2, tint: colors.green };
    return (
      <GameScaffold {...texts} {...game.frame}>
        <ScrollView contentContainerStyle={styles.page}>
          <ResultSummary
            {...result}
            title={t('game.elimDone')}
            tint={result.accuracy >= GOOD_ACCURACY ? colors.green : colors.amber}
            items={[mistakes, pairs]}
          />
        </ScrollView>
      </GameScaffold>
    );
  }
  const cleared = `${board.cleared}/${words.length}`;
  const left = String(board.cards.length - 2 * board.cleared);
  return (
    <GameScaffold
      {...texts}
      {...game.frame}
      metrics={[
        { label: t('game.cleared'), value: cleared, icon: Sparkles, tint: colors.green },
        mistakes,
        { label: t('game.cardsLeft'), value: left, icon: Grid2x2, tint: colors.blue },
      ]}
      footer={
        <PracticeFooterBar
          current={game.found}
          completed={game.found}
          total={props.list.words.length}
          label={t('game.remainingPairs', { count: words.length - board.cleared })}
          tint={colors.green}
        />
      }
    >
      <CardGrid board={board} onPick={game.pick} />
    </GameScaffold>
  );
}

function CardGrid({ board, onPick }: { board: PairBoard; onPick(id: string): void }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  // The page itself is never wider than a phone.
  const { width, height } = useWindowDimensions();
  const { isTablet, isLandscape } = getResponsiveLayout(width, height);
  const cols = isTablet && isLandscape ? 4 : 3;
  const cards = useFocusIfLost(board.cleared);
  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <View style={[styles.board, { backgroundColor: colors.surfaceSoft, borderColor: colors.line }]}>
        <View ref={cards} style={styles.cards}>
          {board.cards.map((card) => (
            <BoardCard
              key={card.id}
              id={card.id}
              type={card.type}
              text={card.text}
              state={cardState(board, card)}
              cols={cols}
              compact
              onPick={onPick}
            />
          ))}
        </View>
        <View style={styles.hint}>
          <Hand size={13} strokeWidth={2.2} color={colors.ink3} />
          <Text style={[styles.hintText, { color: colors.ink3 }]}>{t('game.elimHint')}</Text>
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 14, paddingVertical: 12 },
  board: {
    width: '100%',
    maxWidth: 700,
    alignSelf: 'center',
    borderRadius: 20,
    borderWidth: 0.6,
    padding: 10,
    gap: 12,
  },
  cards: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '2.5%', rowGap: 8 },
  hint: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  hintText: { fontSize: 12, lineHeight: 17 },
});
