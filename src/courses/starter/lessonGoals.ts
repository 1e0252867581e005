import type { StarterGoalsFile } from '../../data/starterFile';
import { bilingualText } from '../../i18n/bilingualText';
import { turnedContent } from '../../i18n/turnedContent';
import type { CourseExercise, CourseLesson } from './courseRecords';
import { glossaryEntry } from './lessonFromFile';

/** How each goal is called in the ids of its exercises. */
const SHORT: Record<string, string | undefined> = { listening: 'li', topik1: 'to', travel: 'tr', kpop: 'kp' };

const PROMPT = { zh: '请选择你听到的句子。', en: 'Choose the sentence that you hear.' };
const PASS_SCORE = 70;

/** The lesson with its scenes and exercises for every goal. */
export function withGoals(lesson: CourseLesson, file: StarterGoalsFile): CourseLesson {
  const { newCommon, skins, exercises, words } = turnedContent(file, lesson.contentLocale);
  const prompt = bilingualText(PROMPT, lesson.contentLocale);
  const exercisePool = Object.entries(exercises).flatMap(([track, { heard, repeat }]): CourseExercise[] => {
    const own = (number: number) => ({
      id: `${lesson.id}_${SHORT[track] ?? track}_e${number}`,
      skins: [track],
    });
    return [
      ...heard.map(({ options, answer }, i) => ({
        ...own(i + 1),
        skill: 'listen' as const,
        type: 'listen_choose' as const,
        prompt,
        options,
        answerIndex: answer,
      })),
      {
        ...own(heard.length + 1),
        skill: 'speak',
        type: 'speak_repeat',
        target: repeat,
        passScore: PASS_SCORE,
      },
    ];
  });
  const known = lesson.studyItems.map(({ front }) => front);
  return {
    ...lesson,
    skins: { ...skins, ...lesson.skins },
    sharedVocab: { reuse: known.filter((front) => !newCommon.includes(front)), newCommon },
    wordGlossary: [...lesson.wordGlossary, ...words.map(glossaryEntry)],
    exercisePool,
  };
}
