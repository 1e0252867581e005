import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../core/learningLanguage';
import type { ClassroomExample, ClassroomWord, ClassroomWordClass } from '../../core/records/word';
import { SpeakButton } from '../../ui/SpeakButton';
import { Text } from '../../ui/Text';
import { hairline } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { DetailGlassPanel } from '../lookup/DetailGlassPanel';

interface Props {
  word: ClassroomWord;
  /** Stands at the beginning of the panel's first line. */
  headerLeading?: ReactNode;
  /** After the examples. */
  examplesFooter?: ReactNode;
}

/** Everything that a learner may want to know about the word of a stage. */
export function StudyWordDetail({ word, headerLeading, examplesFooter }: Props) {
  const { colors } = useAppTheme();
  return (
    <DetailGlassPanel>
      {headerLeading && <View style={styles.header}>{headerLeading}</View>}
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        {word.classes.map((sense, i) => (
          <Sense key={sense.id ?? i} sense={sense} />
        ))}
        {word.memoryTip ? <Text style={[styles.note, { color: colors.ink2 }]}>{word.memoryTip}</Text> : null}
        {examplesFooter}
      </ScrollView>
    </DetailGlassPanel>
  );
}

function Sense({ sense }: { sense: ClassroomWordClass }) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.sense}>
      <Text style={[styles.meaning, { color: colors.ink }]}>
        {sense.translation}
        {sense.className ? (
          <Text style={[styles.class, { color: colors.ink3 }]}>{`  ${sense.className}`}</Text>
        ) : null}
      </Text>
      {sense.translationLong ? (
        <Text style={[styles.note, { color: colors.ink2 }]}>{sense.translationLong}</Text>
      ) : null}
      {sense.examples.map((example) => (
        <Example key={example.jp} example={example} />
      ))}
    </View>
  );
}

function Example({ example }: { example: ClassroomExample }) {
  const { colors, fonts } = useAppTheme();
  return (
    <View style={[styles.example, { borderTopColor: colors.line }]}>
      <View style={styles.sentences}>
        <Text
          lang={getLearningLanguage()}
          style={[styles.sentence, { color: colors.ink, fontFamily: fonts.contentMedium }]}
        >
          {example.jp}
        </Text>
        {example.cn ? <Text style={[styles.note, { color: colors.ink3 }]}>{example.cn}</Text> : null}
      </View>
      <SpeakButton
        url={example.audioUrl}
        text={example.jp}
        color={colors.ink3}
        size={17}
        style={styles.speak}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 46,
    paddingHorizontal: 10,
    paddingTop: 10,
    flexDirection: 'row',
    alignItems: 'center',
  },
  page: { paddingHorizontal: 16, paddingTop: 10, paddingBottom: 20, gap: 18 },
  sense: { gap: 8 },
  meaning: { fontSize: 17, lineHeight: 24, fontWeight: '700' },
  class: { fontSize: 12, fontWeight: '400' },
  note: { fontSize: 13, lineHeight: 20 },
  example: { borderTopWidth: hairline, paddingTop: 10, flexDirection: 'row', alignItems: 'center', gap: 12 },
  speak: { width: 44, height: 44, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
  sentences: { flex: 1, minWidth: 0, gap: 3 },
  sentence: { fontSize: 16, lineHeight: 24 },
});
