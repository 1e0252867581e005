import { StyleSheet, View } from 'react-native';
import type { StarterLetter } from '../../../courses/starter/letters/letterRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { HangulWordSpeakButton } from '../../../lessons/kit/HangulWordSpeakButton';
import { academyCard } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { LookupToken } from '../../../words/lookup/LookupToken';

/** How a letter sounds, is written and is used. */
export function LetterLecture({ letter }: { letter: StarterLetter }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { tags = [], soundDesc, lecture = [], soundLead, canFinal, strokes, strokeHint } = letter;
  const written = [strokes, strokeHint].filter(Boolean).join(' · ');
  const lines = [
    soundLead && `📣 ${soundLead}`,
    canFinal && t('starter.finalHint', { text: canFinal }),
    written && `✍️ ${written}`,
  ].filter(Boolean);
  return (
    <View style={[academyCard(colors), styles.card]}>
      {tags.length > 0 && (
        <View style={styles.tags}>
          {tags.map((tag) => (
            <Chip key={tag} text={tag} />
          ))}
        </View>
      )}
      {soundDesc ? <Text style={[styles.lead, { color: colors.ink }]}>{soundDesc}</Text> : null}
      {lecture.map(({ label, text }) => (
        <View key={text} style={styles.note}>
          <Chip text={label} />
          <Text style={[styles.text, { color: colors.ink2 }]}>{text}</Text>
        </View>
      ))}
      {lines.length > 0 && (
        <View style={[styles.lines, { borderTopColor: colors.line }]}>
          {lines.map((line) => (
            <Text key={line} style={[styles.line, { color: colors.ink3 }]}>
              {line}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

function Chip({ text }: { text: string }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.chip, { backgroundColor: colors.accentSoft }]}>
      <Text style={[styles.chipText, { color: colors.accentInk }]}>{text}</Text>
    </View>
  );
}

interface ExamplesProps {
  examples: NonNullable<StarterLetter['examples']>;
  ttsLang: string;
}

/** The words in which a letter stands. */
export function LetterExamples({ examples, ttsLang }: ExamplesProps) {
  const { colors, fonts } = useAppTheme();
  return (
    <View style={[academyCard(colors), styles.rows]}>
      {examples.map(({ hangul, romaja, meaning, note }, i) => (
        <View
          key={hangul}
          style={[styles.row, i > 0 && { borderTopWidth: hairline, borderTopColor: colors.line }]}
        >
          <View style={styles.texts}>
            <View style={styles.word}>
              <LookupToken
                token={hangul}
                contextTranslation={meaning}
                style={[styles.hangul, { color: colors.ink, fontFamily: fonts.content }]}
              />
              <Text style={[styles.romaja, { color: colors.ink3 }]}>{romaja}</Text>
            </View>
            <Text style={[styles.text, { color: colors.ink2 }]}>
              {note ? `${meaning} · ${note}` : meaning}
            </Text>
          </View>
          <HangulWordSpeakButton text={hangul} lang={ttsLang} color={colors.accentInk} size={18} />
        </View>
      ))}
    </View>
  );
}

/** The letter beside those that sound nearly like it. */
export function LetterContrast({ contrast }: { contrast: NonNullable<StarterLetter['contrast']> }) {
  const { colors, fonts } = useAppTheme();
  return (
    <View style={styles.contrast}>
      {contrast.map(({ char, kind, roman, desc, active = false }) => (
        <View
          key={char}
          style={[
            academyCard(colors, 14),
            styles.neighbour,
            active && { backgroundColor: colors.accentSoft, borderColor: colors.accent },
          ]}
        >
          <Text
            style={[
              styles.char,
              { color: active ? colors.accentInk : colors.ink, fontFamily: fonts.content },
            ]}
          >
            {char}
          </Text>
          <Text style={[styles.kind, { color: active ? colors.accentInk : colors.ink2 }]}>{kind}</Text>
          <Text style={[styles.line, { color: colors.ink3 }]}>{roman}</Text>
          <Text style={[styles.line, styles.centred, { color: colors.ink2 }]}>{desc}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 10 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  lead: { fontSize: 15, lineHeight: 22, fontWeight: '600' },
  note: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  text: { flex: 1, fontSize: 13.5, lineHeight: 20 },
  lines: { borderTopWidth: hairline, paddingTop: 9, gap: 4 },
  line: { fontSize: 12.5, lineHeight: 18 },
  chip: { borderRadius: 8, paddingHorizontal: 7, paddingVertical: 2 },
  chipText: { fontSize: 11.5, lineHeight: 16, fontWeight: '700' },
  rows: { paddingHorizontal: 14, paddingVertical: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  word: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', gap: 8 },
  hangul: { fontSize: 18, lineHeight: 26 },
  romaja: { fontSize: 12.5, lineHeight: 18 },
  contrast: { flexDirection: 'row', gap: 8 },
  neighbour: { flex: 1, alignItems: 'center', padding: 10, gap: 2 },
  char: { fontSize: 26, lineHeight: 36 },
  kind: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  centred: { textAlign: 'center' },
});
