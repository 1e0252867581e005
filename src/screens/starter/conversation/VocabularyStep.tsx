import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StepProps } from './AdvancedRunner';
import { ExampleLines } from './ExampleLines';
import { WordGlossaryCard } from './WordGlossaryCard';

/** What the lesson teaches, and what the scene needs besides; a lesson without either goes over its examples. */
export function VocabularyStep({ lesson, skin, course, atom }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  if (lesson.studyItems.length === 0 && skin.vocabExtra.length === 0) {
    return (
      <>
        <AcademyText style={{ fontSize: 15, lineHeight: 23, color: colors.ink2 }}>
          {t('adv.reviewNoNew', { atom })}
        </AcademyText>
        <ExampleLines lesson={lesson} ttsLang={course.ttsLang} />
      </>
    );
  }
  return (
    <>
      <WordGlossaryCard
        title={t('adv.unifiedAtom', { atom })}
        words={lesson.studyItems.map(({ front, ...item }) => ({ ...item, target: front }))}
        ttsLang={course.ttsLang}
      />
      <WordGlossaryCard title={t('adv.sceneExtra')} words={skin.vocabExtra} ttsLang={course.ttsLang} />
    </>
  );
}
