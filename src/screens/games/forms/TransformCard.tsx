import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { TransformEntry } from '../../../core/records/practice';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline, radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { formTableOf } from './formTables';

interface Props {
  entry: TransformEntry;
  /** In a self-test a tap shows the forms of this word. */
  masked: boolean;
  isRevealed: boolean;
  onToggle(id: string): void;
}

/** A word with all its forms. */
export const TransformCard = memo(({ entry, masked, isRevealed, onToggle }: Props) => {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  const isHidden = masked && !isRevealed;
  const isKorean = language === 'kr';
  const headword = isKorean ? entry.word : entry.jisyo || entry.word;
  const about = isKorean ? [entry.romanization, entry.meaning].filter(Boolean).join('  ·  ') : '';
  const forms = formTableOf(language).forms.flatMap(({ field, label }) => {
    const form = entry[field];
    return typeof form === 'string' && form !== '' ? [{ field, label, form }] : [];
  });
  const content = (
    <>
      <View style={styles.head}>
        <Text lang={language} style={[styles.word, { color: colors.ink, fontFamily: fonts.contentBlack }]}>
          {headword}
        </Text>
        {about !== '' && <Text style={[styles.about, { color: colors.ink3 }]}>{about}</Text>}
      </View>
      <View style={styles.grid}>
        {forms.map(({ field, label, form }) => (
          <View key={field} style={styles.cell}>
            <Text style={[styles.label, { color: colors.ink3 }]}>{t(label)}</Text>
            {isHidden ? (
              <View style={[styles.bar, { backgroundColor: colors.line }]} />
            ) : (
              <Text
                lang={language}
                style={[styles.form, { color: colors.ink, fontFamily: fonts.contentMedium }]}
              >
                {form}
              </Text>
            )}
          </View>
        ))}
      </View>
      {isHidden && (
        <Text style={[styles.hint, { color: colors.accentInk }]}>{t('study.tapToShowAnswer')}</Text>
      )}
    </>
  );
  const style = [styles.card, { backgroundColor: colors.paper, borderColor: colors.line }];
  if (!masked) return <View style={style}>{content}</View>;
  return (
    <Tap expanded={!isHidden} haptic="selection" onPress={() => onToggle(entry.id)} style={style}>
      {content}
    </Tap>
  );
});

const styles = StyleSheet.create({
  card: { borderRadius: radius.contentCard, borderWidth: hairline, padding: 16, gap: 12 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 10 },
  word: { fontSize: 22, lineHeight: 32, fontWeight: '900' },
  about: { flexShrink: 1, fontSize: 12.5, lineHeight: 19 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  cell: { width: '50%', paddingRight: 10 },
  label: { fontSize: 11, lineHeight: 16 },
  form: { fontSize: 15.5, lineHeight: 24, fontWeight: '600' },
  bar: { height: 12, marginVertical: 6, width: '70%', borderRadius: 6 },
  hint: { fontSize: 12, lineHeight: 18, fontWeight: '700', textAlign: 'center' },
});
