import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/twoDigits';
import type { LetterLesson } from '../../../courses/starter/letters/letterRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronRight, CircleCheck } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  number: number;
  lesson: LetterLesson;
  isDone: boolean;
  /** The one to take next. */
  isCurrent: boolean;
  onPress(): void;
}

export function LetterLessonRow({ number, lesson: { title, letters }, isDone, isCurrent, onPress }: Props) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const count = `${isDone ? letters.length : 0}/${letters.length}`;
  const ink = isCurrent ? colors.accentInk : colors.ink3;
  return (
    <Tap
      current={isCurrent}
      onPress={onPress}
      style={[academyCard(colors), styles.row, isCurrent && { borderWidth: 1.2, borderColor: colors.accent }]}
    >
      <Num style={[styles.number, { color: ink }]}>{twoDigits(number)}</Num>
      <View style={styles.texts}>
        <Text style={[styles.title, { color: colors.ink }]}>{title}</Text>
        <Text
          numberOfLines={1}
          style={[styles.letters, { color: colors.ink2, fontFamily: fonts.contentMedium }]}
        >
          {letters.map(({ main }) => main).join(' · ')}
        </Text>
        {isCurrent && <Text style={[styles.next, { color: colors.accentInk }]}>{t('common.continue')}</Text>}
      </View>
      <View style={styles.end}>
        <Num style={{ fontSize: 13, color: colors.ink3 }}>{count}</Num>
        {isDone ? (
          <CircleCheck size={19} strokeWidth={2.3} color={colors.green} />
        ) : (
          <ChevronRight size={19} strokeWidth={2} color={ink} />
        )}
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 13, paddingHorizontal: 14 },
  number: { fontSize: 17, minWidth: 26 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 15.5, lineHeight: 22, fontWeight: '700' },
  letters: { fontSize: 13.5, lineHeight: 20 },
  next: { fontSize: 12.5, lineHeight: 18, fontWeight: '700', marginTop: 3 },
  end: { alignItems: 'flex-end', gap: 5 },
});
