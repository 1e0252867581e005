import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAcademyProgressRevision } from '../../../core/academyProgress';
import { useCantoneseContentPreference } from '../../../core/cantonesePreference';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { AcademyRoutes } from '../../../core/routes';
import type { StarterGrammarCourse } from '../../../courses/grammar/courseRecords';
import { readGrammarDone } from '../../../courses/grammarDone';
import { getStarterGrammarCourse } from '../../../courses/grammarPoints';
import type { StarterContent } from '../../../courses/starter/letters/letterRecords';
import { toggleDoneStage } from '../../../courses/starter/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GrammarBlank } from '../GrammarBlank';
import { StarterSubpage } from '../StarterSubpage';
import { useMarking } from '../useMarking';
import { useStarterContent, useStarterDone } from '../useStarterContent';
import { StarterGrammarCourseSection } from '../workbench/StarterGrammarCourseSection';
import { ExampleSentence } from './ExampleSentence';
import { FoldCard } from './FoldCard';
import { firstOpen } from './firstOpen';
import { MasterToggle } from './MasterToggle';

/** The grammar course of the language; where there is none yet, the first notes on grammar. */
export function StarterGrammarScreen() {
  const { locale, t } = useUiLocale();
  const content = useStarterContent();
  // Subscribed, because another page may change the script.
  useCantoneseContentPreference();
  const course = getStarterGrammarCourse(useLearningLanguage(), locale);
  if (course) return <Course course={course} />;
  return content ? <Notes content={content} /> : <StarterSubpage title={t('starter.grammar')} />;
}

function Course({ course: { lang, units, points } }: { course: StarterGrammarCourse }) {
  const { unitId, pointId } = (useRoute().params ?? {}) as NonNullable<AcademyRoutes['StarterGrammar']>;
  const { t } = useUiLocale();
  // Drawn again when a point is mastered.
  useAcademyProgressRevision();
  const done = readGrammarDone(lang);
  const opened = unitId ?? points.find(({ id }) => id === pointId)?.unitId;
  const name = units.find(({ id }) => id === opened)?.nameCn;
  return (
    <StarterSubpage
      title={name ? t('starter.grammarNamed', { name }) : t('starter.grammar')}
      meta={t('starter.grammarMasteredMeta', {
        done: points.filter(({ id }) => done.has(id)).length,
        total: points.length,
      })}
    >
      <StarterGrammarCourseSection key={opened} mode="full" initialUnitId={opened} initialPointId={pointId} />
    </StarterSubpage>
  );
}

function Notes({ content: { grammar, ttsLang } }: { content: StarterContent }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const language = useLearningLanguage();
  const done = useStarterDone('grammar');
  const mark = useMarking(done, (id) => toggleDoneStage(language, 'grammar', id));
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
          defaultOpen={id === open}
        >
          <AcademyText style={[styles.text, { color: colors.ink2 }]}>{summary ?? explanation}</AcademyText>
          {examples.map(({ target, ...example }) => (
            <ExampleSentence key={target} text={target} {...example} ttsLang={ttsLang} />
          ))}
          {quiz && <GrammarBlank {...quiz} answerIndex={quiz.answer} />}
          <MasterToggle isDone={done.has(id)} onPress={() => mark(id)} />
        </FoldCard>
      ))}
    </StarterSubpage>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 13.5, lineHeight: 21 },
});
