import { unitOfBlock } from '../../src/courses/grammar/unitOfBlock';
import { withoutSingleLetters, wordsOfSentence } from '../../src/courses/grammar/wordsOfSentence';
import type { GrammarCourseFile, GrammarPointFile } from '../../src/data/grammarFile';
import { koreanMorphemes } from '../../src/lang/korean/koreanMorphemes';
import { checkGaps, type Wanted } from './gaps';
import type { AnyCourse, Complain } from './kind';
import { checkPlaces, isOnePlace, ONE_PLACE, questionFaults } from './questions';
import { rowFaults } from './rows';

/** Every point that a learner can meet, in course order. */
export const pointsOf = ({ units = [], blocks = [], library = [] }: Partial<GrammarCourseFile> = {}) => [
  ...new Set([
    ...blocks.flatMap(({ points }) => points),
    ...units.flatMap(({ points = [] }) => points),
    ...library.flatMap(({ topics }) => topics.flatMap(({ points }) => points)),
  ]),
];

export const wantedOfPoints: readonly Wanted<GrammarPointFile>[] = [
  { field: 'whyItMatters' },
  { field: 'steps' },
  { field: 'compare' },
  // Only Korean points are lessons of their own, and those have a scene.
  { field: 'coach', isWanted: ({ scene }) => scene !== undefined },
];

/** What the Korean lessons rely on, which are made of their points by rule. */
function checkKorean({ files, lessons }: AnyCourse<GrammarPointFile>, complain: Complain): void {
  const { units = [], blocks = [], library = [] } = (files.course ?? {}) as Partial<GrammarCourseFile>;
  const known = new Set(units.map(({ id }) => id));
  for (const { id } of blocks) {
    if (!known.has(unitOfBlock(id))) complain('course', `blocks ${id}`, 'belongs to no unit');
  }
  for (const { id } of library[0]?.topics ?? []) {
    // Its digits begin the ids of the chapters.
    if (!/^gs_kr_t1\d\d$/.test(id)) complain('course', `library ${id}`, 'should be gs_kr_t1 and two digits');
  }
  for (const { id, examples, scene, words: rows } of lessons) {
    for (const { token, term, note } of rows) {
      if (token === term || note || koreanMorphemes(token, term).length > 0) continue;
      complain(id, `words ${token}`, `needs a note: no card can show by itself how it is made of ${term}`);
    }
    const words = wordsOfSentence(examples[0]?.text ?? '');
    if (words.length < 3 || new Set(words).size < words.length) {
      complain(
        id,
        'examples[0]',
        'should have three words or more, all different: learners put them in order',
      );
    }
    // The advanced points are in the library alone.
    const isTaught = blocks.some(({ points }) => points.includes(id));
    if (isTaught && !scene) complain(id, 'scene', 'is missing');
  }
}

/** What cards and chapters show in the other languages, where no rule makes it. */
function checkWritten({ language, files, lessons }: AnyCourse<GrammarPointFile>, complain: Complain): void {
  const { units = [], library = [] } = (files.course ?? {}) as Partial<GrammarCourseFile>;
  const taught = units.flatMap(({ points = [] }) => points);
  const places = new Map(units.flatMap(({ id, points = [] }) => points.map((point) => [point, id])));
  if (places.size < taught.length) complain('course', 'units', 'name a point twice');
  const shown = library.flatMap(({ topics }) => topics.flatMap(({ points }) => points));
  if (new Set(shown).size < shown.length) complain('course', 'library', 'names a point twice');
  for (const id of shown) if (!places.has(id)) complain('course', `library ${id}`, 'stands in no unit');
  for (const { id, examples, scene } of lessons) {
    if (scene) complain(id, 'scene', 'is shown in Korean alone');
    // The lessons of the Academy stand in the same list of what is done.
    if (language === 'es' && id.startsWith('es-')) complain(id, 'id', 'should not begin with "es-"');
    for (const [i, example] of examples.entries()) {
      const wanted = ['highlight', language !== 'es' && 'reading', language === 'yue' && 'cantonese'];
      for (const field of wanted) {
        if (field && !(field in example)) complain(id, `examples[${i}].${field}`, 'is missing');
      }
    }
  }
}

export function checkGrammar(course: AnyCourse<GrammarPointFile>, complain: Complain): void {
  const { language, lessons } = course;
  // No library shows the Spanish points, which stand in cards.
  if (language !== 'es') checkGaps(lessons, wantedOfPoints, complain);
  if (language === 'kr') checkKorean(course, complain);
  else checkWritten(course, complain);
  for (const { id, name, examples, scene, words, moreWords = [], quiz } of lessons) {
    for (const [i, question] of quiz.entries()) {
      for (const [field, what] of questionFaults(question)) complain(id, `quiz[${i}].${field}`, what);
    }
    if (isOnePlace(quiz)) complain(id, 'quiz', ONE_PLACE);
    if (language === 'kr' ? quiz.length !== 2 : quiz.length > 4)
      complain(id, 'quiz', 'should hold two questions, outside Korean four at most');
    for (const [i, { text, highlight }] of examples.entries()) {
      if (highlight && !text.includes(highlight))
        complain(id, `examples[${i}].highlight`, 'stands not in it');
    }
    const texts = [
      ...examples.map(({ text }) => text),
      ...(scene?.dialogue ?? []).map(({ target }) => target),
    ];
    for (const fault of rowFaults(texts, words, language)) complain(id, 'words', fault);
    if (language !== 'kr') continue;
    const asked = [name, ...quiz.flatMap(({ options }) => options.map(String))].map(withoutSingleLetters);
    for (const fault of rowFaults(asked, [...words, ...moreWords], language, texts))
      complain(id, 'moreWords', fault);
  }
  checkPlaces(
    lessons.flatMap(({ quiz }) => quiz),
    complain,
  );
}
