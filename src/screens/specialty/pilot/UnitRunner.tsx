import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { academyProgress } from '../../../core/academyProgress';
import {
  THAI_PILOT_PROGRESS_SCOPE,
  type ThaiPilotPackage,
  type ThaiPilotUnit,
} from '../../../courses/thaiPilot/pilot';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { Button } from '../../../ui/Button';
import { RotateCcw } from '../../../ui/icons';
import { Screen } from '../../../ui/Screen';
import { SectionTitle } from '../../../ui/SectionTitle';
import { LookupScope } from '../../../words/lookup/LookupScope';
import { Dialogue } from './Dialogue';
import { Caption, Notice, Paragraph, PilotHeader, Score } from './PilotParts';
import { QuestionCard } from './QuestionCard';
import { UnitWords } from './UnitWords';
import { usePilotAnswers } from './usePilotAnswers';
import { usePilotPlayback } from './usePilotPlayback';

const CARD_BOTTOM = 16;

/** A unit from its aims to its questions. */
export function UnitRunner({ pilot, unit }: { pilot: ThaiPilotPackage; unit: ThaiPilotUnit }) {
  const { t } = useUiLocale();
  const { bottom } = useSafeAreaInsets();
  const playback = usePilotPlayback();
  const score = usePilotAnswers(pilot, unit.id, unit.questions);

  const submit = (questionId: string, option: string) => {
    const answers = score.submit(questionId, option);
    if (answers && unit.questions.every(({ id }) => answers[id])) {
      academyProgress.set('th', THAI_PILOT_PROGRESS_SCOPE, unit.id);
    }
  };
  const restart = () => {
    playback.stop();
    if (score.restart()) academyProgress.set('th', THAI_PILOT_PROGRESS_SCOPE, unit.id, false);
  };
  const reference = {
    title: pilot.sourceReferences.find(({ id }) => id === unit.sourceID)?.title ?? unit.sourceID,
    chapter: unit.sourceChapter,
  };
  return (
    <LookupScope language="th" lookups={pilot.lookups} overlay overlayBottom={bottom + CARD_BOTTOM}>
      <Screen header={<PilotHeader title={unit.title} playback={playback} />}>
        <Paragraph>{unit.subtitle}</Paragraph>
        <LessonCard>
          {unit.objectives.map((aim) => (
            <Paragraph key={aim}>{['•', aim].join(' ')}</Paragraph>
          ))}
        </LessonCard>
        <Caption>
          {unit.sourcePages
            ? t('thaiPilot.referencePages', { ...reference, pages: unit.sourcePages.join(', ') })
            : t('thaiPilot.reference', reference)}
        </Caption>
        {'wordRefs' in unit && <UnitWords wordRefs={unit.wordRefs} />}
        {'lines' in unit && <Dialogue lines={unit.lines} onPlay={playback.play} />}
        <Notice>{playback.notice}</Notice>
        {unit.notes && (
          <LessonCard>
            {unit.notes.map((note) => (
              <Paragraph key={note}>{note}</Paragraph>
            ))}
          </LessonCard>
        )}
        <SectionTitle label={t('thaiPilot.comprehension')} />
        <Score score={score} />
        {unit.questions.map((question, i) => (
          <QuestionCard
            key={`${question.id} ${score.attempt}`}
            question={question}
            number={i + 1}
            submitted={score.answers[question.id]}
            onSubmit={(option) => submit(question.id, option)}
            onPlay={playback.play}
          />
        ))}
        {score.answered > 0 && (
          <Button tone="neutral" icon={RotateCcw} label={t('thaiPilot.unitAgain')} onPress={restart} />
        )}
      </Screen>
    </LookupScope>
  );
}
