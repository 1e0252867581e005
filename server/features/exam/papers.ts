import type { ExamMockSet, ExamPaper, ExamQuestion } from '../../../src/core/records/exam';
import type { Call } from '../../call';
import { examLibrary, findExam, type Paper } from '../../content/examPapers';
import { textIn } from '../../content/localized';
import { Refusal } from '../../refusal';
import { questionRecord } from './questionRecord';

const noSuchPaper = () => new Refusal(404, { zh: '找不到这份试卷', en: 'We can’t find this paper' });

/** The paper that a request names; a mock exam is asked for elsewhere. */
export function paperIn({ language, input }: Call): Paper {
  const paper = findExam(language, input.text('id'));
  if (!paper || paper.isMock) throw noSuchPaper();
  return paper;
}

export function mockSetIn({ language, input }: Call): Paper {
  const mock = findExam(language, input.text('id'));
  if (!mock?.isMock) throw noSuchPaper();
  return mock;
}

const mockSetsOf = (paper: Paper): Paper[] =>
  examLibrary(paper.language).mockSets.filter(({ file }) => file.paper === paper.id);

/** “第2回” is how Chinese and Japanese readers count papers. */
const sessionIn = (session: string | undefined, { locale }: Call): string | undefined =>
  locale === 'en' ? session?.replace(/^第(\d+)回$/, 'No. $1') : session;

export function paperRecord(paper: Paper, call: Call, withIndex = false): ExamPaper {
  const { id, language, target, file, questions, variations } = paper;
  const { locale } = call;
  const { title, year, session, contentKind, durationMinutes, sections } = file;
  return {
    id,
    title: textIn(title, locale),
    year,
    session: sessionIn(session, call),
    languageCode: language,
    examFamily: target.examFamily,
    examLevel: target.examLevel,
    sourceType: language === 'yue' ? 'norvaword_original' : 'llm_original',
    contentKind,
    totalQuestions: questions.length,
    durationMinutes,
    mockSetCount: mockSetsOf(paper).length,
    variationQuestionCount: variations.length,
    sections: sections.map((section) => ({
      id: section.id,
      title: textIn(section.title, locale),
      skill: section.skill,
    })),
    questionIndex: withIndex
      ? questions.map((question) => ({ id: question.id, skill: question.section.skill }))
      : undefined,
    contentLocale: locale,
  };
}

export function list(call: Call): ExamPaper[] {
  const { input, language } = call;
  const family = input.maybeText('examFamily');
  const level = input.maybeText('examLevel');
  return examLibrary(language)
    .papers.filter(({ target }) => !family || target.examFamily === family)
    .filter(({ target }) => !level || target.examLevel === level)
    .map((paper) => paperRecord(paper, call, input.flag('includeQuestionIndex')));
}

export const read = (call: Call): ExamPaper => paperRecord(paperIn(call), call);

const shownIn = ({ input }: Call) => (input.flag('includeTeaching') ? 'all' : 'answer');

export const questions = (call: Call): ExamQuestion[] =>
  paperIn(call).questions.map((question) => questionRecord(question, call, shownIn(call)));

export const variations = (call: Call): ExamQuestion[] =>
  paperIn(call).variations.map((question) => questionRecord(question, call, shownIn(call)));

function mockSetRecord(mock: Paper, { locale, language }: Call): ExamMockSet {
  const { title, durationMinutes, paper } = mock.file;
  const siblings = examLibrary(language).mockSets.filter(({ file }) => file.paper === paper);
  return {
    id: mock.id,
    title: textIn(title, locale),
    setNumber: siblings.indexOf(mock) + 1,
    totalQuestions: mock.questions.length,
    durationMinutes,
  };
}

export const mockSets = (call: Call): ExamMockSet[] =>
  mockSetsOf(paperIn(call)).map((mock) => mockSetRecord(mock, call));

export function mockSet(call: Call): ExamMockSet {
  const mock = mockSetIn(call);
  const asked = mock.questions.map((question) => questionRecord(question, call, 'nothing'));
  return { ...mockSetRecord(mock, call), questions: asked };
}

/** No packs have been written yet, but a paper can only be kept offline when this request succeeds. */
export const packs = (call: Call): [] => {
  paperIn(call);
  return [];
};
