import { sectionsOf } from '../../src/courses/academySections';
import { estimatedMinutes } from '../../src/courses/estimatedMinutes';
import { academyCourseFile, academyLessonFile } from '../../src/data/academyFile';
import { examPaperFile, examPointsFile, examTargetFile } from '../../src/data/examFile';
import { grammarCourseFile, grammarPointFile } from '../../src/data/grammarFile';
import {
  letterCardsFile,
  letterNotesFile,
  letterRulesFile,
  lettersOverviewFile,
  letterWordsFile,
} from '../../src/data/lettersFile';
import {
  scenarioClipsFile,
  scenarioCourseFile,
  scenarioGateFile,
  scenarioLessonFile,
  scenarioThemeFile,
} from '../../src/data/scenarioFile';
import { specialtyCourseFile, specialtyLessonFile } from '../../src/data/specialtyFile';
import {
  starterCourseFile,
  starterGoalsFile,
  starterLessonFile,
  starterTracksFile,
} from '../../src/data/starterFile';
import { thaiPilotFile } from '../../src/data/thaiPilotFile';
import { bookFile, themeFile } from '../../src/data/wordFile';
import { checkAcademy, countAcademy, spanishEntry } from './academy';
import { checkExam, countExam, examTargets, papersOf } from './exam';
import { checkGrammar, pointsOf } from './grammar';
import { kind } from './kind';
import { checkLetters, countLetters } from './letters';
import { bodyOf, checkScenario, kindOf, lessonsOfTheme, scenarioThemes } from './scenario';
import { simplifiedForms } from './scripts';
import {
  checkSpecialty,
  countSpecialty,
  listedSpecialty,
  placeInSpecialty,
  specialtyCourses,
} from './specialty';
import { checkStarter, starterPlaces } from './starter';
import { checkWords, countWords } from './words';

// Every kind of content. To add one:
//
// 1. Write its schema beside src/data/wordFile.ts, from the pieces of src/data/schema.ts.
// 2. Describe it here. `npm run content` then checks its files in every language, and the set-up step of each command
//    makes src/data/outlines/<name>.js from them: `(await academy.fr()).outline` lists the French lessons, and
//    `.lessons['fr-start-01']()` loads one. A language without such files has an empty outline.
//
// To add a lesson, write src/data/<language>/<folder>/<id>.json, where <folder> is named below, and list its id in the
// course's own file beside it. Scenarios have a folder for each theme, scenario/<theme>/<id>.json, listed in theme.json.

export const kinds = {
  words: kind({
    folder: 'words',
    files: { book: bookFile },
    lesson: themeFile,
    listed: ({ book }) => book?.themes ?? [],
    about: ({ files }) => files.book,
    entry: ({ title, words }) => ({
      title,
      words: words.map(({ id, word }): [string, string] => [id, word]),
    }),
    check: checkWords,
    count: countWords,
  }),

  academy: kind({
    folder: 'academy',
    files: { course: academyCourseFile },
    lesson: academyLessonFile,
    listed: ({ course }) => sectionsOf(course).flatMap(([, ids]) => ids),
    about: ({ files }) => files.course?.spanish,
    entry: (lesson, { language, files }) => ({
      section: lesson.section,
      title: lesson.title,
      summary: lesson.summary,
      // It goes by the English text, which a lesson no longer has once it is turned.
      minutes: estimatedMinutes(lesson),
      questions: lesson.quiz.length,
      ...(language === 'es' && spanishEntry(lesson, files.course)),
    }),
    check: checkAcademy,
    count: countAcademy,
  }),

  /** Letters, their rules and the first words; a lesson is made of them, not written. */
  letters: kind({
    folder: 'letters',
    files: {
      cards: letterCardsFile,
      rules: letterRulesFile,
      words: letterWordsFile,
      notes: letterNotesFile,
      overview: lettersOverviewFile,
    },
    about: () => ({}),
    check: checkLetters,
    count: countLetters,
  }),

  starter: kind({
    folder: 'starter',
    files: { course: starterCourseFile, tracks: starterTracksFile, goals: starterGoalsFile },
    lesson: starterLessonFile,
    listed: ({ course }) => course?.units.flatMap(({ lessons }) => lessons) ?? [],
    about: ({ files, lessons, language }) => ({
      units: files.course?.units ?? [],
      simplified:
        language === 'yue' ? simplifiedForms(lessons, JSON.stringify([files.course, lessons])) : undefined,
    }),
    entry: ({ id, title, subtitle, pattern, isReview, studyItems, skins = {} }, { files }) => ({
      ...starterPlaces(files.course ?? { units: [] }).get(id),
      title,
      subtitle,
      pattern,
      isReview,
      fronts: studyItems.map(({ front }) => front),
      tracks: Object.keys(skins),
    }),
    check: checkStarter,
  }),

  grammar: kind({
    folder: 'grammar',
    files: { course: grammarCourseFile },
    lesson: grammarPointFile,
    listed: ({ course }) => pointsOf(course),
    about: ({ files, lessons, language }) => {
      if (!files.course) return undefined;
      const { tips, mistakes, ...course } = files.course;
      return {
        ...course,
        simplified:
          language === 'yue' ? simplifiedForms(lessons, JSON.stringify([course, lessons])) : undefined,
      };
    },
    entry: ({ name, title, category, summary, pattern }) => ({ name, title, category, summary, pattern }),
    check: checkGrammar,
  }),

  specialty: kind({
    folder: 'specialty',
    files: { course: specialtyCourseFile, pilot: thaiPilotFile },
    lesson: specialtyLessonFile,
    listed: listedSpecialty,
    about: ({ files }) => ({ courses: Object.fromEntries(specialtyCourses(files)) }),
    entry: ({ id, title, name, minutes, relatedGrammar }, { files }) => ({
      ...placeInSpecialty(id, files),
      title,
      name,
      minutes,
      relatedGrammar,
    }),
    check: checkSpecialty,
    count: countSpecialty,
  }),

  scenario: kind({
    folder: 'scenario',
    files: {
      course: scenarioCourseFile,
      theme: scenarioThemeFile,
      gate: scenarioGateFile,
      clips: scenarioClipsFile,
    },
    lesson: scenarioLessonFile,
    listed: (files) => scenarioThemes(files).flatMap(lessonsOfTheme),
    about: ({ files }) => ({
      passRatio: files.course?.passRatio,
      themes: scenarioThemes(files).map(({ gate, ...theme }) => ({
        ...theme,
        gate: gate && { title: gate.title, goal: gate.goal },
      })),
    }),
    entry: (lesson) => ({
      title: lesson.title,
      objective: lesson.objective,
      scenario: lesson.scenario,
      level: lesson.level,
      kind: kindOf(lesson),
      lines: bodyOf(lesson).length,
      words: lesson.vocabulary.length,
      older: lesson.older,
    }),
    check: checkScenario,
  }),

  /** Papers, which only the server reads. */
  exam: kind({
    folder: 'exam',
    files: { target: examTargetFile, points: examPointsFile },
    lesson: examPaperFile,
    listed: (files) => examTargets(files).flatMap(([, target]) => papersOf(target)),
    about: ({ files }) => ({ targets: Object.fromEntries(examTargets(files)) }),
    entry: ({ title }) => ({ title }),
    check: checkExam,
    count: countExam,
  }),
};
