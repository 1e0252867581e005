import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { learnedLetters } from '../../../courses/starter/letters/learnedLetters';
import type { StarterContent, StarterLetter } from '../../../courses/starter/letters/letterRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { NavRow } from '../../../ui/NavRow';
import { Num } from '../../../ui/Num';
import { SegmentedTabs } from '../../../ui/SegmentedTabs';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { StarterSubpage } from '../StarterSubpage';
import { useStarterContent, useStarterDone } from '../useStarterContent';
import { ChartCell } from './ChartCell';
import { chartTabs, lettersIn } from './chartTabs';
import { LetterDetailCard } from './LetterDetailCard';
import { useChartSpeech } from './useChartSpeech';

/** All letters at a glance; a tap speaks one. */
export function StarterReferenceScreen() {
  const { t } = useUiLocale();
  const content = useStarterContent();
  return content ? <Charts content={content} /> : <StarterSubpage title={t('starter.letterChartTitle')} />;
}

function Charts({ content }: { content: StarterContent }) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const learned = learnedLetters(content, useStarterDone());
  const { speaking, speakLetter, speakWord } = useChartSpeech(content.ttsLang);
  const tabs = chartTabs(content);
  const [tabKey, setTabKey] = useState(tabs[0]?.key);
  const [chosen, setChosen] = useState<string>();
  const tab = tabs.find(({ key }) => key === tabKey) ?? tabs[0];
  const letters = lettersIn(tab?.tables ?? []);
  const selected = letters.find(({ main }) => main === chosen) ?? letters[0];
  const total = content.allLetters.length;
  const choose = (letter: StarterLetter) => {
    setChosen(letter.main);
    speakLetter(letter);
  };

  // Each tab begins with its first letter.
  const turnTo = (key: string) => {
    setTabKey(key);
    setChosen(undefined);
  };

  return (
    <StarterSubpage
      title={t('starter.letterChartHead', { title: content.letterStageTitle })}
      meta={t('starter.chartMeta', { n: total })}
    >
      {tabs.length > 1 && <SegmentedTabs tabs={tabs} active={tab?.key ?? ''} onChange={turnTo} />}
      {selected && (
        <LetterDetailCard
          letter={selected}
          isSpeaking={speaking === selected.main}
          onSpeak={() => speakLetter(selected)}
          onSpeakWord={speakWord}
        />
      )}
      {tab?.tables.map(({ key, label, labelNative, rows }) => (
        <View key={key} style={styles.table}>
          {tab.tables.length > 1 && (
            <View style={styles.head}>
              <Text role="heading" style={[styles.label, { color: colors.ink }]}>
                {label}
              </Text>
              <Text style={[styles.native, { color: colors.ink3, fontFamily: fonts.contentMedium }]}>
                {labelNative}
              </Text>
              <Num style={{ fontSize: 12, color: colors.ink3 }}>{rows.flat().filter(Boolean).length}</Num>
            </View>
          )}
          {rows.map((row) => (
            <View key={row.find(Boolean)?.main} style={styles.row}>
              {row.map((letter, i) =>
                letter ? (
                  <ChartCell
                    key={letter.main}
                    letter={letter}
                    showsSub={!content.referenceTabs}
                    isSelected={letter.main === selected?.main}
                    isLearned={learned.has(letter.main)}
                    isSpeaking={letter.main === speaking}
                    onPress={choose}
                  />
                ) : (
                  // biome-ignore lint/suspicious/noArrayIndexKey: an empty cell is a place
                  <View key={i} style={styles.empty} />
                ),
              )}
            </View>
          ))}
        </View>
      ))}
      <NavRow
        label={t('starter.chartLessonProgress', { done: learned.size, total })}
        sub={t('starter.chartLessonHint')}
        onPress={() => navigate('StarterLessons')}
      />
    </StarterSubpage>
  );
}

const styles = StyleSheet.create({
  table: { gap: 7, marginBottom: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 6 },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
  native: { fontSize: 12.5, lineHeight: 18, flex: 1 },
  row: { flexDirection: 'row', gap: 7 },
  empty: { flex: 1 },
});
