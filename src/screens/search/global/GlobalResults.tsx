import { Keyboard, StyleSheet, View } from 'react-native';
import type { UnifiedSearchResult } from '../../../core/records/search';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { SectionHead } from '../rows/ResultList';
import { useGlobalSearchNavigation } from '../useGlobalSearchNavigation';
import { ExampleCard, GrammarCard, WordCard } from './ResultCard';
import type { GlobalSearchScope } from './scopes';

interface Props {
  result: UnifiedSearchResult;
  scope: GlobalSearchScope;
  /** Notes the query before a hit opens. */
  onOpen(): void;
}

/** Words, grammar and examples, each under its own heading. */
export function GlobalResults({ result, scope, onOpen }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { openWord, openGrammar } = useGlobalSearchNavigation();
  const { words = [], grammar = [], examples = [], counts } = result;

  const open = (go: () => void) => () => {
    onOpen();
    Keyboard.dismiss();
    go();
  };
  const sections = [
    {
      key: 'word',
      title: t('search.scopeWord'),
      total: counts?.words,
      cards: words.map((word) => (
        <WordCard key={word.id} word={word} onPress={open(() => openWord(word.id, word.word))} />
      )),
    },
    {
      key: 'grammar',
      title: t('search.scopeGrammar'),
      total: counts?.grammar,
      cards: grammar.map((hit) => (
        <GrammarCard key={`${hit.kind}:${hit.id}`} hit={hit} onPress={open(() => openGrammar(hit))} />
      )),
    },
    {
      key: 'example',
      title: t('search.scopeExample'),
      total: counts?.examples,
      cards: examples.map((example) => (
        <ExampleCard
          key={example.id ?? example.sentence}
          example={example}
          onPress={open(() => openWord(example.wordId, example.word))}
        />
      )),
    },
  ].filter(({ key, cards }) => (scope === 'all' || scope === key) && cards.length > 0);
  const hasMore = sections.some(({ total = 0, cards }) => total > cards.length);

  return (
    <View style={styles.results}>
      {sections.map(({ key, title, total, cards }) => (
        <View key={key} style={styles.section}>
          <SectionHead title={total === undefined ? title : `${title} · ${total}`} />
          {cards}
        </View>
      ))}
      {hasMore && <Text style={[styles.hint, { color: colors.ink3 }]}>{t('search.refineHint')}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  results: { gap: 20 },
  section: { gap: 9 },
  hint: { fontSize: 12, lineHeight: 18, textAlign: 'center' },
});
