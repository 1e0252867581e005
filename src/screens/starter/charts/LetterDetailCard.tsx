import { ScrollView, StyleSheet, View } from 'react-native';
import type { StarterLetter } from '../../../courses/starter/letters/letterRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Volume2 } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  letter: StarterLetter;
  isSpeaking: boolean;
  onSpeak(): void;
  onSpeakWord(word: string): void;
}

const MOST_EXAMPLES = 2;

/** What the chart says of the letter that was tapped. */
export function LetterDetailCard({ letter, isSpeaking, onSpeak, onSpeakWord }: Props) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const { main, sub, r, soundDesc, canFinal, examples = [] } = letter;
  return (
    <View style={[academyCard(colors, 20), styles.card]}>
      <View style={styles.row}>
        <Tap
          label={t('starter.chartCellA11y', { display: main, roman: r })}
          onPress={onSpeak}
          style={[styles.glyph, { backgroundColor: colors.accentSoft }]}
        >
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.main, { color: colors.accentInk, fontFamily: fonts.contentBlack }]}
          >
            {main}
          </Text>
        </Tap>
        <View style={styles.texts}>
          <View style={styles.name}>
            <Text numberOfLines={1} style={[styles.sub, { color: colors.ink, fontFamily: fonts.content }]}>
              {sub}
            </Text>
            {r !== sub && (
              <Text style={[styles.r, { color: colors.accentInk, backgroundColor: colors.accentSoft }]}>
                {r}
              </Text>
            )}
            <View style={styles.gap} />
            <Tap
              label={t('common.playAudio')}
              onPress={onSpeak}
              style={[styles.speaker, { backgroundColor: colors.accentSoft }]}
            >
              <Volume2
                size={15}
                strokeWidth={2.3}
                color={colors.accentInk}
                fill={isSpeaking ? colors.accentInk : 'none'}
              />
            </Tap>
          </View>
          {soundDesc ? (
            <Text numberOfLines={2} style={[styles.desc, { color: colors.ink2 }]}>
              {soundDesc}
            </Text>
          ) : null}
        </View>
      </View>
      {(examples.length > 0 || canFinal) && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
          {examples.slice(0, MOST_EXAMPLES).map(({ hangul, romaja, meaning }) => (
            <Tap
              key={hangul}
              label={`${hangul} ${romaja} ${meaning}`}
              onPress={() => onSpeakWord(hangul)}
              style={[styles.chip, { backgroundColor: colors.academySurface }]}
            >
              <Text style={[styles.word, { color: colors.ink, fontFamily: fonts.content }]}>{hangul}</Text>
              <Text style={[styles.small, { color: colors.ink3 }]}>{romaja}</Text>
              <Text numberOfLines={1} style={[styles.small, styles.meaning, { color: colors.ink2 }]}>
                {meaning}
              </Text>
            </Tap>
          ))}
          {canFinal ? (
            <View style={[styles.chip, { backgroundColor: colors.academySurface }]}>
              <Text style={[styles.small, { color: colors.ink2, fontFamily: fonts.contentMedium }]}>
                {canFinal}
              </Text>
            </View>
          ) : null}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 10 },
  row: { flexDirection: 'row', gap: 14 },
  glyph: { width: 80, height: 80, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  main: { fontSize: 42, lineHeight: 54 },
  texts: { flex: 1, minWidth: 0, gap: 5, justifyContent: 'center' },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sub: { flexShrink: 1, fontSize: 17, lineHeight: 24 },
  r: { fontSize: 12.5, lineHeight: 18, fontWeight: '700', paddingHorizontal: 8, borderRadius: 9 },
  gap: { flex: 1 },
  speaker: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  desc: { fontSize: 13, lineHeight: 19 },
  chips: { gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: 26,
    borderRadius: 13,
    paddingHorizontal: 10,
  },
  word: { fontSize: 13.5, lineHeight: 19 },
  small: { fontSize: 12, lineHeight: 17 },
  meaning: { maxWidth: 96 },
});
