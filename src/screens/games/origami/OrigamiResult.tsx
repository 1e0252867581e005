import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import type { PracticeWord } from '../../../core/records/practice';
import { useUiLocale } from '../../../i18n/uiLocale';
import { CircleCheck, CircleX, Layers } from '../../../ui/icons';
import { LongList } from '../../../ui/LongList';
import { contentCardShadow } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GOOD_ACCURACY, ResultSummary } from '../frame/ResultSummary';
import { answerOf, type OrigamiRound, score, verdict, verdicts } from './origamiRound';
import { VerifyCell } from './VerifyCell';

interface Props {
  round: OrigamiRound;
  words: PracticeWord[];
  message?: string;
  restartTitle: string;
  onRestart(): void;
}

/** How the round went, and both sides of every word beside what was expected. */
export function OrigamiResult({ round, words, ...button }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { accuracy, correct, wrong } = score(round, words);
  const tiles = [
    { label: t('game.totalWords'), value: String(words.length), icon: Layers },
    { label: t('game.correctItems'), value: String(correct), icon: CircleCheck, tint: colors.green },
    { label: t('game.wrongItems'), value: String(wrong), icon: CircleX, tint: colors.red },
  ];
  return (
    <LongList
      data={words}
      keyExtractor={({ id }) => id}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <ResultSummary
          {...button}
          title={t('game.origamiDone')}
          accuracy={accuracy}
          tint={(accuracy ?? 0) >= GOOD_ACCURACY ? colors.green : colors.olive}
          items={tiles}
        />
      }
      renderItem={({ item, index }) => <VerifiedWord round={round} word={item} place={index + 1} />}
    />
  );
}

interface WordProps {
  round: OrigamiRound;
  word: PracticeWord;
  place: number;
}

function VerifiedWord({ round, word, place }: WordProps) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const judged = verdicts(round, word).filter((one) => one !== null);
  const right = judged.filter(Boolean).length;
  return (
    <View style={[styles.card, contentCardShadow(), { backgroundColor: colors.paper }]}>
      <View style={styles.head}>
        <Text style={[styles.place, { color: colors.ink3 }]}>{String(place).padStart(2, '0')}</Text>
        <Text
          lang={getLearningLanguage()}
          style={[styles.word, { color: colors.ink, fontFamily: fonts.content }]}
        >
          {word.word}
        </Text>
        {judged.length > 0 && (
          <Text
            style={[styles.place, { color: right === judged.length ? colors.greenInk : colors.amberInk }]}
          >
            {`${right}/${judged.length}`}
          </Text>
        )}
      </View>
      <View style={styles.cells}>
        <VerifyCell
          title={t('game.translation')}
          answer={answerOf(round, word.id, 'meaning').text}
          expected={word.translation || '—'}
          isCorrect={verdict(round, word, 'meaning')}
        />
        <VerifyCell
          title={t('game.word')}
          answer={answerOf(round, word.id, 'word').text}
          expected={word.word}
          isCorrect={verdict(round, word, 'word')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    width: '100%',
    maxWidth: 680,
    alignSelf: 'center',
    paddingHorizontal: 14,
    paddingTop: 12,
    paddingBottom: 30,
    gap: 10,
  },
  card: { borderRadius: radius.contentCard, padding: 13, gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  place: { fontSize: 13, lineHeight: 18, fontWeight: '800', fontVariant: ['tabular-nums'] },
  word: { flex: 1, fontSize: 17, lineHeight: 24, fontWeight: '700' },
  cells: { flexDirection: 'row', gap: 8 },
});
