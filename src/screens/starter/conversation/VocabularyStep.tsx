import { useUiLocale } from '../../../i18n/uiLocale';
import type { StepProps } from './ConversationRunner';
import { WordCards } from './WordCards';

/** What the lesson teaches, and what the scene needs besides. */
export function VocabularyStep({ lesson, skin, course, atom }: StepProps) {
  const { t } = useUiLocale();
  return (
    <>
      <WordCards
        title={t('adv.unifiedAtom', { atom })}
        words={lesson.studyItems.map(({ front, ...item }) => ({ ...item, target: front }))}
        ttsLang={course.ttsLang}
      />
      <WordCards title={t('adv.sceneExtra')} words={skin.vocabExtra} ttsLang={course.ttsLang} />
    </>
  );
}
