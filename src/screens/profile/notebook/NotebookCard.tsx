import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import type { NotebookEntry } from '../../../core/records/notebook';
import { useUiLocale } from '../../../i18n/uiLocale';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { typeLabel } from './notebookTypes';
import { TypeCapsule } from './TypeCapsule';

interface Props {
  entry: NotebookEntry;
  /** In a single column, all cards are joined into one with lines between them. */
  grouped: boolean;
  first: boolean;
  last: boolean;
  onOpenActions(entry: NotebookEntry): void;
  onOpenDetail(entry: NotebookEntry): void;
}

export const NotebookCard = memo(function NotebookCard(props: Props) {
  const { entry, grouped, first, last, onOpenActions, onOpenDetail } = props;
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const { word = '', reading, translation } = entry.wordInfo ?? {};
  const [top, bottom] = [!grouped || first, !grouped || last].map((isRound) => (isRound ? 16 : 0));
  return (
    <Tap
      label={t('profile.viewTypeA11y', { word, type: typeLabel(entry.contentType) })}
      onPress={() => onOpenDetail(entry)}
      onLongPress={() => onOpenActions(entry)}
      style={[
        styles.card,
        {
          backgroundColor: colors.paper,
          borderColor: colors.line,
          borderTopLeftRadius: top,
          borderTopRightRadius: top,
          borderBottomLeftRadius: bottom,
          borderBottomRightRadius: bottom,
        },
        grouped ? !first && { borderTopWidth: hairline } : styles.single,
      ]}
      pressedStyle={{ opacity: 0.72 }}
    >
      <View style={styles.line}>
        <Text
          numberOfLines={1}
          lang={getLearningLanguage()}
          style={[styles.word, { fontFamily: fonts.content, color: colors.ink }]}
        >
          {word}
        </Text>
        {reading ? (
          <Text numberOfLines={1} style={[styles.small, { color: colors.ink3 }]}>
            {reading}
          </Text>
        ) : null}
        <Text numberOfLines={1} style={[styles.translation, { color: colors.ink2 }]}>
          {translation}
        </Text>
        <TypeCapsule type={entry.contentType} />
      </View>
      {entry.userNote ? (
        <View style={styles.line}>
          <View style={[styles.bar, { backgroundColor: tint(colors.accent, '66') }]} />
          <Text numberOfLines={2} style={[styles.note, { color: colors.ink2 }]}>
            {entry.userNote}
          </Text>
        </View>
      ) : (
        <Text style={[styles.small, { color: colors.inkFaint }]}>{t('profile.nb.addNote')}</Text>
      )}
    </Tap>
  );
});

const styles = StyleSheet.create({
  card: { padding: 14, gap: 6 },
  single: { flex: 1, margin: 5, borderWidth: hairline },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  word: { flexShrink: 0, maxWidth: '50%', fontSize: 17, lineHeight: 24 },
  small: { flexShrink: 1, fontSize: 11.5, lineHeight: 17 },
  translation: { flex: 1, minWidth: 0, fontSize: 12.5, lineHeight: 18 },
  bar: { width: 2.5, alignSelf: 'stretch', borderRadius: 2 },
  note: { flex: 1, minWidth: 0, fontSize: 12.5, lineHeight: 18 },
});
