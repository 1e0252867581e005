import { useUiLocale } from '../../../i18n/uiLocale';
import type { StepProps } from './AdvancedRunner';
import { WordGlossaryCard } from './WordGlossaryCard';

/** What the lesson teaches, and what the scene needs besides. */
export function VocabularyStep({ lesson, skin, course, atom }: StepProps) {
  const { t } = useUiLocale();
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
