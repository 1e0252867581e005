import { ScrollView, StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import type { PracticeWord } from '../../../core/records/practice';
import { useUiLocale } from '../../../i18n/uiLocale';
import { isWrongRound } from '../../../learning/practice/practiceSession';
import { CircleCheck, CircleX, ListOrdered } from '../../../ui/icons';
import { contentCardShadow } from '../../../ui/styleHelpers';
import { radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GameScaffold, type GameScaffoldProps } from '../frame/GameScaffold';
import type { GameProps } from '../frame/gameProps';
import type { GameQueueItem } from '../frame/gameRecords';
import { PracticeFooterBar } from '../frame/PracticeFooterBar';
import { queueItem } from '../frame/queueItem';
import { ResultSummary } from '../frame/ResultSummary';
import type { RoundWords } from '../frame/useRoundWords';
import { AnswerForm } from './AnswerForm';
import { ModeSwitch } from './ModeSwitch';
import { TypingVerdict } from './TypingVerdict';
import { isLatinScript } from './typeableWord';
import { useKeyboardUp } from './useKeyboardUp';
import { type TypingGameState, useTypingGame } from './useTypingGame';
import { WordToType } from './WordToType';

interface Props extends GameProps {
  list: RoundWords;
  bookId: string;
  texts: GameScaffoldProps;
}

const queueOf = (words: PracticeWord[], { index, finished }: TypingGameState['run']): GameQueueItem[] =>
  words.map((word, i) =>
    queueItem(word, finished || i < index ? 'done' : i === index ? 'current' : 'pending'),
  );

export function TypingGame({ texts, ...props }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const game = useTypingGame(props);
  const isKeyboardUp = useKeyboardUp();
  const { words } = props.list;
  const { run, answered } = game;
  const total = words.length;
  const isPlaying = !run.finished;

  const right = {
    label: t('study.correctCount'),
    value: String(run.correct),
    icon: CircleCheck,
    tint: colors.green,
  };
  const wrong = (count: number) => ({
    label: t('study.wrongCount'),
    value: String(count - run.correct),
    icon: CircleX,
    tint: colors.red,
  });
  const place = {
    label: t('study.progress'),
    value: `${run.index + 1}/${total}`,
    icon: ListOrdered,
    tint: colors.amber,
  };
  return (
    <GameScaffold
      {...texts}
      queue={queueOf(words, run)}
      metrics={isPlaying && !isKeyboardUp ? [place, right, wrong(answered)] : undefined}
      footer={
        isPlaying && !isKeyboardUp ? (
          <PracticeFooterBar
            current={run.index + 1}
            total={total}
            completed={answered}
            label={t('study.progress')}
            tint={colors.amber}
          />
        ) : undefined
      }
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        {isPlaying ? (
          <TypingCard game={game} isLast={run.index + 1 === total} isCramped={isKeyboardUp} />
        ) : (
          <ResultSummary
            title={t('game.typingDone')}
            accuracy={Math.round((100 * run.correct) / total)}
            items={[
              { label: t('game.totalQuestions'), value: String(total), icon: ListOrdered },
              right,
              wrong(total),
            ]}
            message={game.message}
            restartTitle={t(isWrongRound(props.round) ? 'study.nextBatch' : 'game.typingAgain')}
            onRestart={game.playAgain}
          />
        )}
      </ScrollView>
    </GameScaffold>
  );
}

interface CardProps {
  game: TypingGameState;
  isLast: boolean;
  isCramped: boolean;
}

function TypingCard({ game, isLast, isCramped }: CardProps) {
  const { colors } = useAppTheme();
  const { run, word, options } = game;
  if (!word || !options) return null;
  return (
    <View style={[styles.card, contentCardShadow(), { backgroundColor: colors.paper }]}>
      {!isLatinScript(getLearningLanguage()) && (
        <ModeSwitch options={options} disabled={!!run.verdict} onChoose={game.chooseMode} />
      )}
      <WordToType
        word={word}
        answer={run.revealed ? options.candidates[0] : undefined}
        isCramped={isCramped}
      />
      <TypingVerdict
        isCorrect={run.verdict && run.verdict === 'correct'}
        answer={options.candidates[0] ?? ''}
        input={run.input}
        isLast={isLast}
        onGoOn={game.goOn}
      />
      {!run.verdict && (
        <AnswerForm
          key={`${options.mode} ${word.id}`}
          game={game}
          options={options}
          startsTyping={run.index > 0}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 680, alignSelf: 'center', paddingHorizontal: 14, paddingVertical: 12 },
  card: { borderRadius: radius.contentCard, padding: 16, gap: 14 },
});
