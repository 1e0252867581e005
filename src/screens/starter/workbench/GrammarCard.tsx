import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { GrammarCoursePoint } from '../../../courses/grammar/courseRecords';
import type { SpecialtyLessonRef } from '../../../courses/specialty/course';
import { useUiLocale } from '../../../i18n/uiLocale';
import { StarterSpeakButton } from '../../../lessons/kit/StarterSpeakButton';
import { AcademyText } from '../../../ui/AcademyText';
import { Button } from '../../../ui/Button';
import { Check, Pencil } from '../../../ui/icons';
import { Loading } from '../../../ui/Loading';
import { NavRow } from '../../../ui/NavRow';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { LookupScope } from '../../../words/lookup/LookupScope';
import { ExampleSentence } from '../basics/ExampleSentence';
import { FoldCard } from '../basics/FoldCard';
import { GrammarBlank } from '../GrammarBlank';

interface Props {
  /** Its explanation comes a moment after its title. */
  point: GrammarCoursePoint;
  ttsLang: string;
  done: boolean;
  /** The one to learn now. */
  learning: boolean;
  defaultOpen: boolean;
  onToggleDone(): void;
  /** Korean points have a lesson, which marks them. */
  onStartLesson?: () => void;
  /** Where the form that it needs is practised. */
  relatedForm?: SpecialtyLessonRef;
}

const MOST_EXAMPLES = 2;
/** What stands on the buttons, and what a screen reader says that they do. */
const ACTIONS = {
  lesson: {
    open: ['grammar.startSixStep', 'grammar.startInteractive'],
    done: ['grammar.relearn', 'grammar.relearnLesson'],
  },
  mark: {
    open: ['grammar.markMastered', 'grammar.markMastered'],
    done: ['grammar.mastered', 'grammar.unmarkMastered'],
  },
} as const;
const MORE = {
  hidden: ['grammar.moreExamples', 'grammar.viewMoreExamples'],
  shown: ['grammar.collapse', 'grammar.collapseMore'],
} as const;
/** Formulas such as "am / is / are" are not spoken. */
const CAN_BE_SAID = /^[\p{L}\p{M}\s’,!?]+$/u;

/** One point of grammar. */
export function GrammarCard(props: Props) {
  const { point, ttsLang, done, learning, defaultOpen, onToggleDone, onStartLesson, relatedForm } = props;
  const { navigate } = useNavigation();
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const [showsMore, setMore] = useState(false);
  const { name, nameCn, pattern, summary, examples, quiz, explain, tip, mistake } = point;
  const notes = [
    { tag: t('grammar.detail'), text: explain, color: colors.amberInk },
    { tag: t('grammar.usageTip'), text: tip, color: colors.blueInk },
    { tag: t('grammar.commonMistake'), text: mistake, color: colors.redInk },
  ];
  const hasMore = (examples?.length ?? 0) > 1 || quiz !== undefined;
  const action = ACTIONS[onStartLesson ? 'lesson' : 'mark'][done ? 'done' : 'open'];
  const more = MORE[showsMore ? 'shown' : 'hidden'];
  const language = useLearningLanguage();
  return (
    <FoldCard
      lead={<StatusMark done={done} learning={learning} />}
      title={name}
      subtitle={nameCn}
      category={learning ? t('grammar.inProgress') : undefined}
      defaultOpen={defaultOpen}
      action={
        CAN_BE_SAID.test(name) && (
          <View style={styles.speaker}>
            <StarterSpeakButton text={name} lang={ttsLang} color={colors.accentInk} size={20} />
          </View>
        )
      }
    >
      <View style={[styles.pattern, { backgroundColor: colors.accentSoft }]}>
        <Text style={[styles.eyebrow, { color: colors.accentInk }]}>PATTERN</Text>
        <AcademyText style={[styles.patternText, { color: colors.accentInk, fontFamily: fonts.content }]}>
          {pattern}
        </AcademyText>
        <AcademyText style={[styles.text, { color: colors.ink2 }]}>{summary}</AcademyText>
      </View>
      {examples ? (
        <LookupScope language={language} lookups={point.inlineLookups}>
          {examples.slice(0, showsMore ? MOST_EXAMPLES : 1).map(({ text, reading, cn }) => (
            <ExampleSentence key={text} text={text} roman={reading} meaning={cn} ttsLang={ttsLang} />
          ))}
        </LookupScope>
      ) : (
        <Loading />
      )}
      {notes.map(({ tag, text, color }) =>
        text ? (
          <AcademyText key={tag} style={[styles.text, { color: colors.ink2 }]}>
            <Text style={{ color, fontWeight: '700' }}>{`${tag} `}</Text>
            {text}
          </AcademyText>
        ) : null,
      )}
      {showsMore && quiz && <GrammarBlank {...quiz} />}
      {relatedForm && (
        <NavRow
          label={t('grammar.practiceForm', { term: relatedForm.koreanTitle })}
          onPress={() => navigate('KoreanSpecialtyLesson', { kind: 'conjugation', lessonId: relatedForm.id })}
        />
      )}
      <View style={styles.actions}>
        <View style={styles.main}>
          <Button
            label={[done && !onStartLesson && '✓', t(action[0])].filter(Boolean).join(' ')}
            spokenLabel={t(action[1])}
            tone={done ? 'done' : 'primary'}
            onPress={onStartLesson ?? onToggleDone}
          />
        </View>
        {hasMore && (
          <Button
            tone="ghost"
            label={t(more[0])}
            spokenLabel={t(more[1])}
            onPress={() => setMore(!showsMore)}
          />
        )}
      </View>
    </FoldCard>
  );
}

function StatusMark({ done, learning }: Pick<Props, 'done' | 'learning'>) {
  const { colors } = useAppTheme();
  if (done) {
    return (
      <View style={[styles.mark, { backgroundColor: colors.olive }]}>
        <Check size={14} strokeWidth={3} color={colors.onAccent} />
      </View>
    );
  }
  return learning ? (
    <View style={[styles.mark, { backgroundColor: colors.blueSoft }]}>
      <Pencil size={13} strokeWidth={2.3} color={colors.blueInk} />
    </View>
  ) : (
    <View style={[styles.mark, { borderWidth: 1.2, borderColor: colors.inkFaint }]} />
  );
}

const styles = StyleSheet.create({
  speaker: { marginRight: 14 },
  mark: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  pattern: { borderRadius: 12, padding: 12, gap: 3 },
  eyebrow: { fontSize: 10.5, lineHeight: 15, fontWeight: '800', letterSpacing: 0.5 },
  patternText: { fontSize: 16, lineHeight: 24 },
  text: { fontSize: 13.5, lineHeight: 21 },
  actions: { flexDirection: 'row', gap: 9 },
  main: { flex: 1 },
});
