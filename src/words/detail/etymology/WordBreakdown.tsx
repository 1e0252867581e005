import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { Etymology } from '../../../core/records/word';
import { type MessageKey, messages } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Equal } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { getStudyDesign } from '../../../ui/theme/studyDesign';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { koreanMistakeColor } from '../detailDesign';
import { KoreanGroup } from '../pieces/KoreanGroup';
import { KoreanItemCard } from '../pieces/KoreanItemCard';
import { shortGloss, splitHanja } from './etymologyTexts';

type Component = NonNullable<Etymology['components']>[number];

/** A colour for each part of a word, in turn. */
function useMorphemeInk(): (index: number) => { ink: string; fill: string } {
  const { isDark, colors } = useAppTheme();
  const mistake = koreanMistakeColor(isDark);
  const palette = [
    [colors.accentInk, colors.accent],
    [colors.blue, colors.blue],
    [colors.amberInk, colors.amber],
    [mistake, mistake],
  ] as const;
  return (index) => {
    const [ink, wash] = palette[index % 4] ?? palette[0];
    return { ink, fill: tint(wash, '26') };
  };
}

interface Props {
  word: string;
  components: Component[];
  translation?: string;
}

/** The word taken apart, and put together again. */
export function WordBreakdown({ word, components, translation }: Props) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  const inkOf = useMorphemeInk();
  return (
    <KoreanGroup label={t('study.breakdown')}>
      <KoreanItemCard style={styles.card}>
        <View style={styles.word}>
          {components.map(({ part }, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a part may stand twice
            <View key={i} style={styles.part}>
              <Text lang={language} style={[styles.big, { color: inkOf(i).ink, fontFamily: fonts.content }]}>
                {splitHanja(part).hangul.replaceAll('-', '')}
              </Text>
              <View style={[styles.bar, { backgroundColor: inkOf(i).ink }]} />
            </View>
          ))}
        </View>
        {components.map((component, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a part may stand twice
          <ComponentRow key={i} component={component} {...inkOf(i)} />
        ))}
        {word ? (
          <View style={[styles.total, { backgroundColor: colors.accentInk }]}>
            <Equal color={tint(colors.onAccent, 'A6')} size={15} strokeWidth={2.4} />
            <Text
              lang={language}
              numberOfLines={1}
              style={[styles.totalWord, { color: colors.onAccent, fontFamily: fonts.content }]}
            >
              {word}
            </Text>
            {translation ? (
              <Text numberOfLines={1} style={[styles.gloss, { color: colors.onAccent }]}>
                {shortGloss(translation)}
              </Text>
            ) : null}
          </View>
        ) : null}
      </KoreanItemCard>
    </KoreanGroup>
  );
}

function ComponentRow({ component, ink, fill }: { component: Component; ink: string; fill: string }) {
  const { t } = useUiLocale();
  const { isDark, colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  const { hangul, hanja } = splitHanja(component.part);
  const type = component.type?.trim().toLowerCase() ?? '';
  const key = `study.morpheme.${type}` as MessageKey;
  const label = type === '' || type === 'other' ? '' : key in messages ? t(key) : component.type;
  return (
    <View style={[styles.row, { backgroundColor: getStudyDesign(isDark).card }]}>
      <View style={[styles.chip, { backgroundColor: fill }]}>
        <Text lang={language} style={[styles.chipText, { color: ink, fontFamily: fonts.contentMedium }]}>
          {hangul}
          {hanja ? <Text style={[styles.hanja, { color: tint(ink, 'B3') }]}>{` ${hanja}`}</Text> : null}
        </Text>
      </View>
      {label ? <Text style={[styles.type, { color: ink }]}>{label}</Text> : null}
      <Text style={[styles.meaning, { color: colors.ink }]}>{component.meaning}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 7 },
  word: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingBottom: 3 },
  part: { alignItems: 'center', gap: 2 },
  big: { fontSize: 26, lineHeight: 36, fontWeight: '700' },
  bar: { width: 18, height: 3, borderRadius: 1.5 },
  row: { borderRadius: 11, padding: 7, flexDirection: 'row', alignItems: 'center', gap: 8 },
  chip: { borderRadius: 8, paddingHorizontal: 8, paddingVertical: 3, maxWidth: '50%' },
  chipText: { fontSize: 14, lineHeight: 20 },
  hanja: { fontSize: 11 },
  type: { fontSize: 11, lineHeight: 16 },
  meaning: { flex: 1, textAlign: 'right', fontSize: 13, lineHeight: 19, paddingRight: 4 },
  total: {
    borderRadius: 11,
    paddingHorizontal: 11,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  totalWord: { flexShrink: 1, fontSize: 16, lineHeight: 23, fontWeight: '700' },
  gloss: { flex: 1, textAlign: 'right', fontSize: 13, lineHeight: 19 },
});
