import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { GrammarHit, SearchExample, WordSearchHit } from '../../../core/records/search';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronRight } from '../../../ui/icons';
import { ReadingText } from '../../../ui/ReadingText';
import { contentCardShadow } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { hairline, radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { WholeTap } from '../../../ui/WholeTap';
import { RowBadge } from '../rows/ResultList';
import { useMeaning } from '../rows/useMeaning';

interface CardProps {
  /** The word, sentence or title that it is about. */
  label?: string;
  /** The language of the label, where it is not the interface's. */
  lang?: string;
  onPress(): void;
  children: ReactNode;
}

/** A hit. */
export function ResultCard({ label, lang, onPress, children }: CardProps) {
  const { colors } = useAppTheme();
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: colors.surface, borderColor: colors.line },
        contentCardShadow(),
      ]}
    >
      <WholeTap {...{ label, lang, onPress }} borderRadius={radius.row} />
      {children}
    </View>
  );
}

export function WordCard({ word, onPress }: { word: WordSearchHit; onPress(): void }) {
  const { t } = useUiLocale();
  const language = useLearningLanguage();
  const { colors, fonts } = useAppTheme();
  const meaning = useMeaning().ofWord(word.translation) || t('study.noGloss');
  return (
    <ResultCard label={word.word} lang={language} onPress={onPress}>
      <View style={styles.line}>
        <View style={styles.texts}>
          <Text
            aria-hidden
            lang={language}
            style={[styles.word, { color: colors.ink, fontFamily: fonts.contentBlack }]}
          >
            {word.word}
          </Text>
          <ReadingText latin={word.pronunciation} style={[styles.small, { color: colors.ink3 }]}>
            {word.reading}
          </ReadingText>
          <Text style={[styles.text, { color: colors.ink2 }]}>{meaning}</Text>
        </View>
        {word.hinshi ? <RowBadge>{word.hinshi}</RowBadge> : null}
        <ChevronRight color={colors.inkFaint} size={15} strokeWidth={2.4} />
      </View>
    </ResultCard>
  );
}

const KINDS: Record<string, MessageKey> = {
  chapter: 'search.kindChapter',
  subcategory: 'search.kindTopic',
  category: 'search.kindCategory',
};

export function GrammarCard({ hit, onPress }: { hit: GrammarHit; onPress(): void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { kind = '', title, titleAlt, breadcrumb, summary } = hit;
  const small = [styles.small, { color: colors.ink3 }];
  return (
    <ResultCard label={title} onPress={onPress}>
      <View style={styles.badge}>
        <RowBadge>{t(KINDS[kind] ?? 'search.scopeGrammar')}</RowBadge>
      </View>
      <Text aria-hidden style={[styles.title, { color: colors.ink }]}>
        {title}
      </Text>
      {titleAlt ? <Text style={small}>{titleAlt}</Text> : null}
      {breadcrumb ? <Text style={small}>{breadcrumb}</Text> : null}
      {summary ? (
        <Text numberOfLines={2} style={[styles.text, { color: colors.ink2 }]}>
          {summary}
        </Text>
      ) : null}
    </ResultCard>
  );
}

export function ExampleCard({ example, onPress }: { example: SearchExample; onPress(): void }) {
  const { t } = useUiLocale();
  const language = useLearningLanguage();
  const { colors, fonts } = useAppTheme();
  const meaning = useMeaning().ofSentence(example);
  return (
    <ResultCard label={example.sentence} lang={language} onPress={onPress}>
      <View style={styles.line}>
        <RowBadge>{t('search.scopeExample')}</RowBadge>
        <Text lang={language} style={[styles.small, { color: colors.ink3, fontFamily: fonts.contentMedium }]}>
          {example.word}
        </Text>
      </View>
      <Text
        aria-hidden
        lang={language}
        style={[styles.sentence, { color: colors.ink, fontFamily: fonts.content }]}
      >
        {example.sentence}
      </Text>
      {meaning !== '' && <Text style={[styles.small, { color: colors.ink3 }]}>{meaning}</Text>}
    </ResultCard>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: hairline, borderRadius: radius.row, padding: 14, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  badge: { flexDirection: 'row' },
  word: { fontSize: 19, lineHeight: 28, fontWeight: '900' },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '700' },
  sentence: { fontSize: 15.5, lineHeight: 24, fontWeight: '700' },
  text: { fontSize: 13.5, lineHeight: 20 },
  small: { fontSize: 12, lineHeight: 18 },
});
