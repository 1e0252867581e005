import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { twoDigits } from '../../../core/twoDigits';
import type { PronunciationRule, StarterContent } from '../../../courses/starter/letters/letterRecords';
import { toggleDoneStage } from '../../../courses/starter/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { keepHangulWords } from '../../../ui/keepTogether';
import { Num } from '../../../ui/Num';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { StarterSubpage } from '../StarterSubpage';
import { useMarking } from '../useMarking';
import { useStarterContent, useStarterDone } from '../useStarterContent';
import { ExampleSentence } from './ExampleSentence';
import { FoldCard } from './FoldCard';
import { firstOpen } from './firstOpen';
import { MasterCheck } from './MasterCheck';
import { MasterToggle } from './MasterToggle';

/** How letters sound together. */
export function StarterPronunciationScreen() {
  const { t } = useUiLocale();
  const content = useStarterContent();
  return content ? <Rules content={content} /> : <StarterSubpage title={t('starter.soundChange')} />;
}

function Rules({ content: { rules, ttsLang, letterStageTitle } }: { content: StarterContent }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const language = useLearningLanguage();
  const done = useStarterDone('rule');
  const mark = useMarking(done, (id) => toggleDoneStage(language, 'rule', id));
  const ids = rules.map(({ id }) => id);
  const [open] = useState(() => firstOpen(ids, done));
  const count = ids.filter((id) => done.has(id)).length;
  return (
    <StarterSubpage
      title={t('starter.soundChange')}
      meta={t('starter.rulesMastered', { done: count, total: rules.length })}
    >
      {rules.map((rule, i) => (
        <FoldCard
          key={rule.id}
          lead={<Num style={{ fontSize: 15, color: colors.accentInk }}>{twoDigits(i + 1)}</Num>}
          title={keepHangulWords(rule.title)}
          category={rule.category}
          defaultOpen={rule.id === open}
          closedAction={
            <View style={styles.check}>
              <MasterCheck of={rule.title} isDone={done.has(rule.id)} onPress={() => mark(rule.id)} />
            </View>
          }
        >
          <RuleBody rule={rule} ttsLang={ttsLang} />
          <MasterToggle isDone={done.has(rule.id)} onPress={() => mark(rule.id)} />
        </FoldCard>
      ))}
      <AcademyText style={[styles.foot, { color: colors.ink3 }]}>
        {t('starter.soundChangeHint', { title: letterStageTitle })}
      </AcademyText>
    </StarterSubpage>
  );
}

function RuleBody({ rule, ttsLang }: { rule: PronunciationRule; ttsLang: string }) {
  const { colors, fonts } = useAppTheme();
  const { summary, when, formula, demoFrom, demoTo, examples, tip } = rule;
  const steps = rule.steps ?? [{ before: demoFrom, after: demoTo, romaja: '', note: undefined }];
  return (
    <>
      <AcademyText style={[styles.text, { color: colors.ink2 }]}>{summary ?? when}</AcademyText>
      {formula ? (
        <View style={[styles.formula, { backgroundColor: colors.accentSoft }]}>
          <AcademyText style={[styles.formulaText, { color: colors.accentInk, fontFamily: fonts.content }]}>
            {formula}
          </AcademyText>
        </View>
      ) : null}
      {steps.map(({ before, after, romaja, note }) => (
        <View key={before} style={styles.step}>
          <AcademyText style={[styles.sound, { color: colors.ink, fontFamily: fonts.content }]}>
            {[before, '→', after].join('  ')}
          </AcademyText>
          <AcademyText style={[styles.text, styles.beside, { color: colors.ink3 }]}>
            {[romaja, note].filter(Boolean).join(' · ')}
          </AcademyText>
        </View>
      ))}
      {examples.map((example) => (
        <ExampleSentence key={example.text} {...example} ttsLang={ttsLang} />
      ))}
      <AcademyText style={[styles.text, { color: colors.ink2 }]}>{['💡', tip].join(' ')}</AcademyText>
    </>
  );
}

const styles = StyleSheet.create({
  check: { paddingRight: 14 },
  text: { fontSize: 13.5, lineHeight: 21 },
  formula: { borderRadius: 12, paddingVertical: 8, paddingHorizontal: 12 },
  formulaText: { fontSize: 15, lineHeight: 22 },
  step: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 12 },
  beside: { flexShrink: 1 },
  sound: { fontSize: 18, lineHeight: 26 },
  foot: { fontSize: 12.5, lineHeight: 19, textAlign: 'center', padding: 10 },
});
