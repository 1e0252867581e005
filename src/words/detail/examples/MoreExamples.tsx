import { use, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { ClassroomExample } from '../../../core/records/word';
import { useUiLocale } from '../../../i18n/uiLocale';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { LookupFocusStemContext } from '../../lookup/lookupContexts';
import {
  type DetailExample,
  JapaneseChunkContext,
  OriginSentenceContext,
  ThaiDetailContext,
} from '../detailContexts';
import { isSameSentence } from '../exampleSentences';
import { PressableText } from '../PressableText';
import { KoreanItemCard } from '../pieces/KoreanItemCard';
import { KoreanPill } from '../pieces/KoreanPill';
import { canPlayDetailAudio, usePlayAloud } from '../playDetailAudio';
import { ThaiRubySentence } from '../thai/ThaiRubySentence';
import { PlayButton } from '../WordRoundButton';
import { ExampleAnalysisButton, hasAnalysis } from './ExampleAnalysisButton';
import { ExampleCopyButton } from './ExampleCopyButton';

const SLOW = 0.7;

/** The example sentences of a sense, each with its buttons. */
export function MoreExamples({ examples }: { examples: ClassroomExample[] }) {
  const { t } = useUiLocale();
  const language = useLearningLanguage();
  const play = usePlayAloud();
  const chunksOf = use(JapaneseChunkContext);
  const analysed = useMemo<DetailExample[]>(
    () =>
      chunksOf ? examples.map((example) => ({ ...example, japaneseChunks: chunksOf(example.jp) })) : examples,
    [examples, chunksOf],
  );
  /** The sentence that was played last. A second press plays it slowly. */
  const heard = useRef<string | null>(null);

  return analysed.map((example, i) => {
    const { jp, audioUrl } = example;
    const key = `${i}:${jp}`;
    const hear = () => {
      const isSecond = heard.current === key;
      heard.current = isSecond ? null : key;
      play(jp, audioUrl, isSecond ? SLOW : 1);
    };
    return (
      <KoreanItemCard key={key} style={styles.card}>
        <View style={styles.text}>
          <ExamplePill example={example} />
          <Sentence example={example} />
          {example.cn ? <Translation text={example.cn} /> : null}
        </View>
        <View style={styles.buttons}>
          <PlayButton
            label={t('study.playExampleN', { n: i + 1 })}
            disabled={!canPlayDetailAudio(jp, audioUrl)}
            onPress={hear}
          />
          {hasAnalysis(example, language) ? (
            <ExampleAnalysisButton exampleKey={key} example={example} />
          ) : (
            <ExampleCopyButton sentence={jp} />
          )}
        </View>
      </KoreanItemCard>
    );
  });
}

function ExamplePill({ example: { jp, focus, difficulty } }: { example: DetailExample }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const origin = use(OriginSentenceContext);
  const isOrigin = origin !== null && isSameSentence(jp, origin);
  const text = isOrigin ? t('study.originSentence') : focus || difficulty;
  if (!text) return null;
  const [fg, wash] = isOrigin ? [colors.ink3, colors.ink] : [colors.amberInk, colors.amber];
  return (
    <View style={styles.pill}>
      <KoreanPill text={text} fg={fg} bg={tint(wash, isOrigin ? '12' : '24')} />
    </View>
  );
}

function Sentence({ example: { jp, cn } }: { example: DetailExample }) {
  const { colors } = useAppTheme();
  const stem = use(LookupFocusStemContext);
  const tokens = use(ThaiDetailContext)?.tokens.get(jp.trim());
  if (tokens?.length)
    return <ThaiRubySentence tokens={tokens} focusWord={stem} sentence={jp} translation={cn} />;
  return <PressableText text={jp} contextTranslation={cn} style={[styles.sentence, { color: colors.ink }]} />;
}

function Translation({ text }: { text: string }) {
  const { colors } = useAppTheme();
  return <Text style={[styles.translation, { color: colors.ink3 }]}>{text}</Text>;
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1, minWidth: 0, gap: 3 },
  pill: { flexDirection: 'row' },
  buttons: { alignItems: 'center', gap: 8 },
  sentence: { fontSize: 16, lineHeight: 25 },
  translation: { fontSize: 13, lineHeight: 20 },
});
