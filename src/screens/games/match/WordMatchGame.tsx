import { ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useSubmitWordMatch } from '../../../learning/practice/useGameWords';
import { Flame, Puzzle, TriangleAlert } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { GameScaffold, type GameScaffoldProps } from '../frame/GameScaffold';
import type { GameProps } from '../frame/gameProps';
import { PracticeFooterBar } from '../frame/PracticeFooterBar';
import { GOOD_ACCURACY, ResultSummary } from '../frame/ResultSummary';
import type { RoundWords } from '../frame/useRoundWords';
import { BoardCard, cardState } from '../pairs/BoardCard';
import type { PairBoard, PairCard } from '../pairs/pairBoard';
import { usePairGame } from '../pairs/usePairGame';

interface Props extends GameProps {
  list: RoundWords;
  texts: GameScaffoldProps;
}

export function WordMatchGame({ texts, ...props }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const submit = useSubmitWordMatch();
  const game = usePairGame({
    ...props,
    name: 'match',
    wrongMs: 460,
    post: ({ words, mistakes: _, ...result }) =>
      submit.mutateAsync({ ...result, pairs: words, elapsedTime: 0 }),
    againTitle: t('game.playAgain'),
  });
  const { board, words, result } = game;
  const mistakes = {
    label: t('game.mistakes'),
    value: String(board.mistakes),
    icon: TriangleAlert,
    tint: colors.red,
  };
  const pairs = { label: t('game.pairs'), icon: Puzzle, tint: colors.blue };
  if (game.isDone) {
    return (
      <GameScaffold {...texts} {...game.frame}>
        <ScrollView contentContainerStyle={styles.page}>
          <ResultSummary
            {...result}
            title={t('game.matchDone')}
            tint={result.accuracy >= GOOD_ACCURACY ? colors.green : colors.blue}
            items={[mistakes, { ...pairs, value: String(words.length) }]}
          />
        </ScrollView>
      </GameScaffold>
    );
  }
  const combo = {
    label: t('game.combo'),
    value: `×${Math.max(1, board.combo)}`,
    icon: Flame,
    tint: colors.amber,
  };
  return (
    <GameScaffold
      {...texts}
      {...game.frame}
      metrics={[{ ...pairs, value: `${board.cleared}/${words.length}` }, mistakes, combo]}
      footer={
        <PracticeFooterBar
          current={game.found}
          completed={game.found}
          total={props.list.words.length}
          label={t('game.matched')}
          tint={colors.blue}
        />
      }
    >
      <Columns board={board} onPick={game.pick} />
    </GameScaffold>
  );
}

interface ColumnsProps {
  board: PairBoard;
  onPick(id: string): void;
}

function Columns(props: ColumnsProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const columns = useFocusIfLost(props.board.cleared);
  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <View style={[styles.board, { backgroundColor: colors.surfaceSoft, borderColor: colors.line }]}>
        <View ref={columns} style={styles.columns}>
          <Column {...props} type="word" title={t('game.word')} ink={colors.blueInk} />
          <Column {...props} type="translation" title={t('study.gloss')} ink={colors.amberInk} />
        </View>
        <Text style={[styles.hint, { color: colors.ink3 }]}>{t('game.matchHint')}</Text>
      </View>
    </ScrollView>
  );
}

interface ColumnProps extends ColumnsProps {
  type: PairCard['type'];
  title: string;
  ink: string;
}

function Column({ board, type, title, ink, onPick }: ColumnProps) {
  return (
    <View style={styles.column}>
      <Text role="heading" style={[styles.heading, { color: ink }]}>
        {title}
      </Text>
      {board.cards.map(
        (card) =>
          card.type === type && (
            <BoardCard
              key={card.id}
              id={card.id}
              type={type}
              text={card.text}
              sub={card.reading}
              latin={card.latin}
              state={cardState(board, card)}
              full
              onPick={onPick}
            />
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 14, paddingVertical: 12 },
  board: {
    width: '100%',
    maxWidth: 680,
    alignSelf: 'center',
    borderRadius: 20,
    borderWidth: 0.6,
    padding: 12,
    gap: 12,
  },
  columns: { flexDirection: 'row', gap: 10 },
  column: { flex: 1, gap: 8 },
  heading: { fontSize: 12, lineHeight: 17, fontWeight: '700', textAlign: 'center' },
  hint: { fontSize: 12, lineHeight: 17, textAlign: 'center' },
});
