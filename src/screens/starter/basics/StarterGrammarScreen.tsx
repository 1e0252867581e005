import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { LetterNotePoint, StarterContent } from '../../../courses/starter/letters/letterRecords';
import { toggleDoneStage } from '../../../courses/starter/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { stableChoiceOrder } from '../../../lessons/questions/stableChoiceOrder';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ChoiceTile } from '../ChoiceTile';
import { StarterSubpage } from '../StarterSubpage';
import { useStarterContent, useStarterDone } from '../useStarterContent';
import { ExampleLine } from './ExampleLine';
import { FoldCard } from './FoldCard';
import { firstOpen } from './firstOpen';
import { MasterToggle } from './MasterToggle';

/** The first notes on grammar. */
export function StarterGrammarScreen() {
  const { t } = useUiLocale();
  const content = useStarterContent();
  return content ? <Notes content={content} /> : <StarterSubpage title={t('starter.grammar')} />;
}

function Notes({ content: { grammar, ttsLang } }: { content: StarterContent }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const language = useLearningLanguage();
  const done = useStarterDone('grammar');
  const ids = grammar.map(({ id }) => id);
  const [open] = useState(() => firstOpen(ids, done));
  const count = ids.filter((id) => done.has(id)).length;
  return (
    <StarterSubpage
      title={t('starter.grammar')}
      meta={t('starter.grammarMasteredMeta', { done: count, total: grammar.length })}
    >
      {grammar.map(({ id, pattern, nameKo, title, category, summary, explanation, examples, quiz }) => (
        <FoldCard
          key={id}
          title={pattern}
          subtitle={nameKo ? `${nameKo} · ${title}` : title}
          category={category}
          isDone={done.has(id)}
          startsOpen={id === open}
        >
          <Text style={[styles.text, { color: colors.ink2 }]}>{summary ?? explanation}</Text>
          {examples.map(({ target, ...example }) => (
            <ExampleLine key={target} text={target} {...example} ttsLang={ttsLang} />
          ))}
          {quiz && <NoteQuiz quiz={quiz} />}
          <MasterToggle isDone={done.has(id)} onPress={() => toggleDoneStage(language, 'grammar', id)} />
        </FoldCard>
      ))}
    </StarterSubpage>
  );
}

/** One try; nothing of it is kept. */
function NoteQuiz({ quiz }: { quiz: NonNullable<LetterNotePoint['quiz']> }) {
  const { colors } = useAppTheme();
  const [picked, setPicked] = useState<number>();
  const { options, answerIndex } = stableChoiceOrder(quiz.options, quiz.answer, quiz.question);
  const isRight = picked === answerIndex;
  return (
    <View style={styles.quiz}>
      <Text style={[styles.question, { color: colors.ink }]}>{quiz.question}</Text>
      <View role="radiogroup" aria-label={quiz.question} style={styles.options}>
        {options.map((option, i) => (
          <ChoiceTile
            key={option}
            text={option}
            isAnswer={i === answerIndex}
            isPicked={i === picked}
            isOver={picked !== undefined}
            onPick={() => setPicked(i)}
          />
        ))}
      </View>
      {picked !== undefined && (
        <Text style={[styles.text, { color: isRight ? colors.greenInk : colors.redInk }]}>
          {`${isRight ? '✓' : '✗'} ${quiz.hint}`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 13.5, lineHeight: 21 },
  quiz: { gap: 9 },
  question: { fontSize: 14.5, lineHeight: 22, fontWeight: '700' },
  options: { gap: 7 },
});
