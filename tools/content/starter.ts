/*
 * Checks the starter lessons of a language and the goals files that add scenes to them, and
 * reports faults through the complain callback. checkStarter is the entry: it pairs each goals
 * file with its lesson by id, then looks for missing fields, runs earlyClaims over the lessons in
 * order, and checks each lesson by itself. textsOf gathers sentences for both the lesson check and
 * the goals check, so a new kind of text must be added there to be held against the word rows.
 * starterPlaces numbers the lessons separately from these checks.
 */
import type { LanguageCode } from '../../src/core/language';
import { rowOfItem } from '../../src/courses/starter/rowOfItem';
import type { StarterCourseFile, StarterGoalsFile, StarterLessonFile } from '../../src/data/starterFile';
import { earlyClaims } from './claims';
import { checkGaps, type Wanted } from './gaps';
import type { AnyCourse, Complain } from './kind';
import { isOnePlace, ONE_PLACE, questionFaults } from './questions';
import { rowFaults } from './rows';

interface Place {
  stage: number;
  /** The number in its stage, from 1. */
  index: number;
  unit: number;
}

/** Where each lesson stands in the course. */
export function starterPlaces({ units }: StarterCourseFile): Map<string, Place> {
  const places = new Map<string, Place>();
  const counts = new Map<number, number>();
  for (const { stage, unit, lessons } of units) {
    for (const id of lessons) {
      // Counting goes on across the units of a stage: after a first unit of 3 lessons, the next
      // unit of that stage starts at 4, while another stage starts at 1.
      const index = (counts.get(stage) ?? 0) + 1;
      counts.set(stage, index);
      places.set(id, { stage, index, unit });
    }
  }
  return places;
}

/**
 * Having skins at all is the mark, so an empty object counts as a conversation too.
 */
const isConversation = ({ skins }: StarterLessonFile) => skins !== undefined;

export const wantedOfStarter: readonly Wanted<StarterLessonFile>[] = [
  { field: 'coach' },
  {
    field: 'studyItems.class',
    isWanted: isConversation,
    // An item may leave its class to the word row that rowOfItem finds for its front.
    isThere: (lesson) =>
      lesson.studyItems.every((item) => item.class ?? rowOfItem(item.front, lesson)?.class),
  },
  {
    field: 'studyItems.example',
    isWanted: isConversation,
    isThere: ({ studyItems }) => studyItems.every(({ example }) => example),
  },
];

const textsOf = ({ skins = {}, grammarExamples = [], studyItems }: StarterLessonFile): string[] => [
  ...grammarExamples.map(({ text }) => text),
  ...Object.values(skins).flatMap(({ dialogue }) => dialogue.map(({ target }) => target)),
  ...studyItems.flatMap(({ example }) => example?.text ?? []),
];

/** Looks at the scenes of a lesson for other goals. */
function checkGoals(
  place: string,
  { newCommon, skins, exercises, words }: StarterGoalsFile,
  lesson: StarterLessonFile | undefined,
  language: LanguageCode,
  complain: Complain,
): void {
  if (!lesson) {
    complain(place, '', 'belongs to no lesson');
    return;
  }
  const fronts = lesson.studyItems.map(({ front }) => front);
  for (const word of newCommon.filter((each) => !fronts.includes(each))) {
    complain(place, `newCommon ${word}`, 'is not taught in the lesson');
  }
  const goals = Object.keys({ ...lesson.skins, ...skins });
  // Both sides are joined so that a gap shows either way: a goal with a scene but no exercises,
  // and exercises for a goal that has no scene.
  for (const goal of new Set([...goals, ...Object.keys(exercises)])) {
    const { heard = [] } = exercises[goal] ?? {};
    if (heard.length === 0) complain(place, `exercises.${goal}`, 'is missing');
    if (!goals.includes(goal)) complain(place, `skins.${goal}`, 'is missing');
    for (const question of heard) {
      for (const [field, what] of questionFaults(question))
        complain(place, `exercises.${goal}.${field}`, what);
    }
  }
  // Answer options and the line to repeat are held against the word rows just as the dialogue is.
  const asked = Object.values(exercises).flatMap(({ heard, repeat }) => [
    ...heard.flatMap(({ options }) => options),
    repeat,
  ]);
  const lines = Object.values(skins).flatMap(({ dialogue }) => dialogue.map(({ target }) => target));
  // The lesson's rows serve its goals file too, which adds rows of its own.
  const rows = [...(lesson.words ?? []), ...words];
  for (const fault of rowFaults([...lines, ...asked], rows, language, textsOf(lesson))) {
    complain(place, 'words', fault);
  }
}

export function checkStarter(
  { language, lessons, files }: AnyCourse<StarterLessonFile>,
  complain: Complain,
): void {
  for (const [place, file] of Object.entries(files)) {
    const [id, name] = place.split('/');
    // Keys look like id/goals; files of other names are passed over.
    if (name !== 'goals') continue;
    const lesson = lessons.find((each) => each.id === id);
    checkGoals(place, file as StarterGoalsFile, lesson, language, complain);
  }
  checkGaps(lessons, wantedOfStarter, complain);
  // A card can teach several words: a front of 'a · b' counts as two. The order of lessons must
  // stay, as earlyClaims answers with an index that is looked up in lessons.
  const taught = lessons.map((lesson) => ({
    words: lesson.studyItems.flatMap(({ front }) => front.split(' · ')),
    content: lesson,
  }));
  for (const [i, what] of earlyClaims(taught, language)) complain(lessons[i]?.id ?? '', '', what);
  for (const lesson of lessons) {
    const { id, studyItems, words = [], questions = [] } = lesson;
    const fronts = studyItems.map(({ front }) => front);
    if (new Set(fronts).size < fronts.length) complain(id, 'studyItems', 'two have the same front');
    for (const { front, detail, shapes } of studyItems) {
      // Negating both makes them comparable: equal means that both are there or both are lacking,
      // and either case is a fault.
      if (!detail === !shapes) complain(id, `studyItems ${front}`, 'should have either a detail or shapes');
      // A front of 'a · b' needs exactly two shapes.
      if (shapes && shapes.length !== front.split(' · ').length) {
        complain(id, `studyItems ${front}`, 'should have a shape for each that shares the card');
      }
    }
    for (const [i, question] of questions.entries()) {
      for (const [field, what] of questionFaults(question)) complain(id, `questions[${i}].${field}`, what);
    }
    if (isOnePlace(questions)) complain(id, 'questions', ONE_PLACE);
    for (const fault of rowFaults(textsOf(lesson), words, language)) complain(id, 'words', fault);
  }
}
