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

type Draft = Omit<StageZeroItem, 'id'>;

const SHARED = '·';
const piecesOf = (text = '') => text.split(SHARED).map((piece) => piece.trim());

/** The card of several letters, letter by letter. */
function split(item: CourseStudyItem, t: Translate): Draft[] {
  const fronts = piecesOf(item.front).filter(Boolean);
  if (fronts.length < 2 || !item.shapes) return [{ ...item, cue: item.quizCue }];
  const readings = piecesOf(item.reading);
  const spoken = item.speakText.split(/\s+/).filter(Boolean);
  return fronts.map((front, i) => {
    const reading = readings[i] || item.reading;
    const meaning = item.shapes?.[i]?.meaning ?? item.meaning;
    return {
      front,
      reading,
      speakText: spoken[i] ?? front,
      meaning,
      cue: reading ? t('sz.whichReads', { reading }) : meaning,
      detail: item.shapes?.[i]?.detail,
      memoryTip: item.memoryTip ?? (reading && t('sz.equals', { front, reading })),
      origin: item.origin && t('sz.origin', { text: item.origin }),
    };
  });
}

/** The ids are made from places, so they are valid as long as the lesson keeps its cards. */
export const resolveStageZeroItems = (
  { id, studyItems }: Pick<CourseLesson, 'id' | 'studyItems'>,
  t: Translate,
): StageZeroItem[] =>
  studyItems
    .flatMap((item) => split(item, t))
    .map(({ front, reading, meaning, detail, memoryTip, origin, speakText, cue }, i) => ({
      id: `${id}-authored-${i}`,
      front,
      reading,
      meaning,
      detail,
      memoryTip,
      origin,
      speakText,
      cue,
    }));
