import type { CourseLesson, CourseStudyItem } from '../../../courses/starter/courseRecords';
import type { Translate } from '../../../i18n/uiLocale';

/** One letter, syllable or word that the learner reads, hears, says and writes. */
export interface StageZeroItem {
  id: string;
  front: string;
  reading?: string;
  meaning: string;
  detail?: string;
  memoryTip?: string;
  origin?: string;
  speakText: string;
  /** Text that asks for the item when it cannot be heard. */
  cue: string;
}

const SHARED = '·';
const piecesOf = (text = '') => text.split(SHARED).map((piece) => piece.trim());

/** The card of several letters, letter by letter. */
function split(item: CourseStudyItem, t: Translate): CourseStudyItem[] {
  const fronts = piecesOf(item.front).filter(Boolean);
  if (fronts.length < 2 || !item.shapes) return [item];
  const readings = piecesOf(item.reading);
  const spoken = item.speakText.split(/\s+/).filter(Boolean);
  return fronts.map((front, i) => {
    const reading = readings[i] || item.reading;
    const meaning = item.shapes?.[i]?.meaning ?? item.meaning;
    return {
      front,
      keyFront: front,
      reading,
      speakText: spoken[i] ?? front,
      meaning,
      quizCue: reading ? t('sz.whichReads', { reading }) : meaning,
      detail: item.shapes?.[i]?.detail,
      memoryTip: item.memoryTip ?? (reading && t('sz.equals', { front, reading })),
      origin: item.origin && t('sz.origin', { text: item.origin }),
    };
  });
}

/** What a lesson teaches, one by one: letters that share a card are written apart. */
export const stageZeroHandwritingItems = (
  { stage, studyItems }: Pick<CourseLesson, 'stage' | 'studyItems'>,
  t: Translate,
): CourseStudyItem[] => (stage === 0 ? studyItems.flatMap((item) => split(item, t)) : studyItems);

/** The ids are made from places, so they are valid as long as the lesson keeps its cards. */
export const resolveStageZeroItems = (
  lesson: Pick<CourseLesson, 'id' | 'stage' | 'studyItems'>,
  t: Translate,
): StageZeroItem[] =>
  stageZeroHandwritingItems(lesson, t).map(
    ({ front, reading, meaning, detail, memoryTip, origin, speakText, quizCue }, i) => ({
      id: `${lesson.id}-authored-${i}`,
      front,
      reading,
      meaning,
      detail,
      memoryTip,
      origin,
      speakText,
      cue: quizCue,
    }),
  );
