import type { CourseLesson, CourseStudyItem, LessonSkin } from './courseRecords';

// What a conversation asks at its end, made of its own texts.

/** What to choose: a cue that an author wrote, or a sentence by its meaning. */
export type Prompt = string | { message: 'adv.askSentence' | 'adv.askReply'; meaning: string };

export interface LessonQuestion {
  id: string;
  /** Without a prompt the question is only heard. */
  prompt?: Prompt;
  /** The line that wants an answer. */
  line?: LessonSkin['dialogue'][number];
  /** The right one comes first. */
  options: readonly string[];
  /** How the right one is said. */
  spoken: string;
}

export type AskedLesson = Pick<CourseLesson, 'id' | 'grammarExamples' | 'questions' | 'exercisePool'> & {
  studyItems: readonly Pick<CourseStudyItem, 'front' | 'speakText' | 'quizCue'>[];
};

const OPTIONS = 3;
const WORDS = 3;
/** Their answers are stored by these names. */
const HEARD = ['heard', 'heard2'];

/** Some items of a list from a place on, continuing at its start. */
const from = <Item>(items: readonly Item[], place: number): Item[] =>
  [...items.slice(place), ...items.slice(0, place)].slice(0, OPTIONS);

/** An author's question, whose right option may stand anywhere. */
function rightFirst(options: readonly string[], answer: number) {
  const right = options[answer] ?? '';
  return { options: [right, ...options.filter((option) => option !== right)], spoken: right };
}

/** Readers of Chinese would recognise 学生 among Japanese words without knowing any. */
const sharesCharacter = (front: string, cue: string) =>
  (front.match(/\p{Script=Han}/gu) ?? []).some((character) => cue.includes(character));

const isQuestion = (text: string) => /[?？]$|か。$/.test(text);

const isAlike = (text: string, other: string) => isQuestion(text) === isQuestion(other);

/**
 * Whether a text does not stand out: the only question among answers would be found without reading, and so would the
 * only answer.
 */
const blendsIn = (text: string, texts: readonly string[]) =>
  texts.some((other) => other !== text && isAlike(text, other));

/** A sentence with two others, similar ones first. */
const amongOthers = (text: string, texts: readonly string[]): string[] => {
  const others = texts.filter((other) => other !== text);
  const alike = others.filter((other) => isAlike(text, other));
  return [...new Set([text, ...alike, ...others])].slice(0, OPTIONS);
};

function readable({ studyItems, grammarExamples, questions }: AskedLesson): LessonQuestion[] {
  if (questions) {
    return questions.map(({ prompt, options, answer }, i) => ({
      id: `q${i + 1}`,
      prompt,
      ...rightFirst(options, answer),
    }));
  }
  const words = studyItems
    .map(({ front, quizCue, speakText }, i) => ({
      id: `w${i + 1}`,
      prompt: quizCue,
      options: from(studyItems, i).map((item) => item.front),
      spoken: speakText,
      isTold: sharesCharacter(front, quizCue),
    }))
    .sort((one, other) => Number(one.isTold) - Number(other.isTold))
    .slice(0, WORDS);
  const texts = grammarExamples.map(({ text }) => text);
  // The last examples differ most from the pattern's first sentence.
  const example = grammarExamples.findLast(({ text }) => blendsIn(text, texts));
  if (!example) return words;
  const options = amongOthers(example.text, texts);
  const prompt = { message: 'adv.askSentence', meaning: example.meaning } as const;
  return [...words, { id: 'pattern', prompt, options, spoken: example.text }];
}

/** The sentences that an author wrote to be known by ear. Their options differ in a word, those of a scene in all. */
const writtenByEar = ({ exercisePool = [] }: AskedLesson, track: string): LessonQuestion[] =>
  exercisePool
    .flatMap((exercise) => (exercise.skill === 'listen' && exercise.skins.includes(track) ? exercise : []))
    .map(({ options, answerIndex }, i) => ({ id: `e${i + 1}`, ...rightFirst(options, answerIndex) }));

/** An answer to a line of the scene, and two lines to be known by ear. */
function ofScene(dialogue: LessonSkin['dialogue']): { reply: LessonQuestion[]; byEar: LessonQuestion[] } {
  const answered = (line: (typeof dialogue)[number], i: number) => {
    const next = dialogue[i + 1];
    return next !== undefined && next.speaker !== line.speaker;
  };
  const lines = dialogue.map(({ target }) => target);
  const without = (place: number) => lines.filter((_, i) => i !== place);
  const asked = dialogue.findIndex(
    (line, i) => isQuestion(line.target) && answered(line, i) && blendsIn(lines[i + 1] ?? '', without(i)),
  );
  const place = asked >= 0 ? asked : dialogue.findIndex(answered);
  const line = dialogue[place];
  const reply = dialogue[place + 1];
  const byEar = [...lines.keys()]
    .filter((i) => i !== place && i !== place + 1)
    .slice(-HEARD.length)
    .reverse()
    .map((i, n) => ({ id: HEARD[n] ?? '', options: from(lines, i), spoken: lines[i] ?? '' }));
  if (!line || !reply) return { reply: [], byEar };
  const answer = {
    id: 'reply',
    prompt: { message: 'adv.askReply', meaning: reply.meaning },
    line,
    options: amongOthers(reply.target, without(place)),
    spoken: reply.target,
  } as const;
  return { reply: [answer], byEar };
}

/** Words, the pattern and an answer to read, and two sentences to hear. */
export function lessonQuestions(
  lesson: AskedLesson,
  track: string,
  { dialogue }: LessonSkin,
): LessonQuestion[] {
  const written = writtenByEar(lesson, track);
  const { reply, byEar } = ofScene(dialogue);
  // The answer shows lines of the scene, and the written questions ask for some of them.
  const last = written.length > 0 ? [...written, ...reply] : [...reply, ...byEar];
  return [...readable(lesson), ...last].map((question) => ({
    ...question,
    id: `${lesson.id}_${track}_${question.id}`,
  }));
}
