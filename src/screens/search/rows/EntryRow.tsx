import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { WordSearchHit } from '../../../core/records/search';
import { type Translate, useUiLocale } from '../../../i18n/uiLocale';
import { Check, type Icon, Library, PenLine } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { WordLine } from '../../../words/WordLine';
import { ResultRow } from './ResultList';
import { useMeaning } from './useMeaning';

/** The books that are named, and how many more there are. */
export function bookText(
  { books = [], bookCount = 0 }: WordSearchHit,
  t: Translate,
): [text: string, more: string] {
  if (books.length === 0) {
    const text =
      bookCount > 0
        ? t('study.dictionary.bookCount', { count: bookCount })
        : t('study.dictionary.notInBooks');
    return [text, ''];
  }
  const more = bookCount - books.length;
  return [books.map(({ name }) => name).join(' · '), more > 0 ? ` +${more}` : ''];
}

interface Props {
  word: WordSearchHit;
  onPress(word: WordSearchHit): void;
}

/** A word of the dictionary. */
export const EntryRow = memo(({ word, onPress }: Props) => {
  const { t } = useUiLocale();
  const language = useLearningLanguage();
  const { colors } = useAppTheme();
  const meaning = useMeaning().ofWord(word.translation) || t('study.noGloss');
  return (
    <ResultRow label={word.word} lang={language} onPress={() => onPress(word)}>
      <View aria-hidden>
        <WordLine word={word.word} reading={word.reading || word.pronunciation} latin={word.pronunciation}>
          {!!word.hinshi && (
            <Text numberOfLines={1} style={[styles.small, styles.end, { color: colors.ink3 }]}>
              {word.hinshi}
            </Text>
          )}
        </WordLine>
      </View>
      <Text numberOfLines={1} style={[styles.gloss, { color: colors.ink2 }]}>
        {word.matchedOn === 'translation' && (
          <Text style={[styles.gloss, { color: colors.accentInk }]}>
            {`${t('study.dictionary.matchedByMeaning')}  `}
          </Text>
        )}
        {meaning}
      </Text>
      <MetaLine word={word} />
    </ResultRow>
  );
});

function MetaLine({ word }: { word: WordSearchHit }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const [books, more] = bookText(word, t);
  const { status, handwriteCount = 0 } = word.userState ?? {};
  const isMastered = status === 'mastered';
  return (
    <View aria-hidden style={styles.line}>
      <Library color={colors.inkFaint} size={12} strokeWidth={2.2} />
      <Text numberOfLines={1} style={[styles.small, styles.books, { color: colors.ink3 }]}>
        {books}
        {more}
      </Text>
      {!!status && (
        <Chip
          icon={isMastered ? Check : undefined}
          text={t(isMastered ? 'study.dictionary.status.mastered' : 'study.dictionary.status.learning')}
          ink={isMastered ? colors.accentInk : colors.ink2}
          fill={isMastered ? colors.accentSoft : tint(colors.ink, '0F')}
        />
      )}
      {handwriteCount > 0 && (
        <Chip
          icon={PenLine}
          text={t('study.dictionary.handwritten', { count: handwriteCount })}
          ink={colors.ink2}
          fill={tint(colors.ink, '0F')}
        />
      )}
    </View>
  );
}

interface ChipProps {
  /** A dot, when left out. */
  icon?: Icon;
  text: string;
  ink: string;
  fill: string;
}

const Chip = ({ icon: Sign, text, ink, fill }: ChipProps) => (
  <View style={[styles.chip, { backgroundColor: fill }]}>
    {Sign ? (
      <Sign color={ink} size={10} strokeWidth={2.8} />
    ) : (
      <View style={[styles.dot, { backgroundColor: ink }]} />
    )}
    <Text style={[styles.chipText, { color: ink }]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  end: { marginLeft: 'auto' },
  gloss: { fontSize: 13.5, lineHeight: 20 },
  small: { fontSize: 11, lineHeight: 16 },
  books: { flexShrink: 1 },
  chip: {
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    borderRadius: 6,
    paddingHorizontal: 6,
    paddingVertical: 1,
  },
  chipText: { fontSize: 10, lineHeight: 15, fontWeight: '700' },
  dot: { width: 5, height: 5, borderRadius: 2.5 },
});
