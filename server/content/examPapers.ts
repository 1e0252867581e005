import type { LanguageCode } from '../../src/core/language';
import { type ExamTarget, getExamTargetsForLanguage } from '../../src/courses/examTargets';
import type {
  ExamPaperFile,
  ExamPointsFile,
  ExamQuestionFile,
  ExamTargetFile,
} from '../../src/data/examFile';
import { readData } from './readData';

type Section = ExamPaperFile['sections'][number];
type PointFile = ExamPointsFile['points'][number];

export interface Question extends ExamQuestionFile {
  paper: Paper;
  section: Section;
  /** Counted from 0 through all sections. */
  place: number;
  passageText?: NonNullable<ExamPaperFile['passages']>[string];
}

export interface Paper {
  id: string;
  language: LanguageCode;
  target: ExamTarget;
  file: ExamPaperFile;
  /** Whether it is a mock exam, which belongs to a paper. */
  isMock: boolean;
  questions: Question[];
  variations: Question[];
}

export interface Point extends PointFile {
  language: LanguageCode;
  target: ExamTarget;
  /** Of papers and mock exams, those first that are mainly about it. */
  questions: Question[];
  variations: Question[];
}

/** All that learners of a language see: what no target lists is a draft. */
export interface ExamLibrary {
  papers: Paper[];
  mockSets: Paper[];
  groups: { id: string; target: ExamTarget; title: ExamPointsFile['groups'][number]['title'] }[];
  points: Point[];
}

function readPaper(language: LanguageCode, target: ExamTarget, id: string, isMock: boolean): Paper[] {
  const file = readData<ExamPaperFile>(language, `exam/${target.id}/${id}`);
  if (!file) return [];
  const paper: Paper = { id, language, target, file, isMock, questions: [], variations: [] };
  const passageOf = ({ passage = '' }: ExamQuestionFile) => file.passages?.[passage];
  for (const section of file.sections) {
    for (const question of section.questions) {
      const place = paper.questions.length;
      paper.questions.push({ ...question, paper, section, place, passageText: passageOf(question) });
    }
  }
  paper.variations = (file.variations ?? []).flatMap((question, place) => {
    const varied = paper.questions.find(({ id: known }) => known === question.varies);
    return varied
      ? [{ ...question, paper, section: varied.section, place, passageText: passageOf(question) }]
      : [];
  });
  return [paper];
}

function readTarget(language: LanguageCode, target: ExamTarget): ExamLibrary {
  const listed = readData<ExamTargetFile>(language, `exam/${target.id}/target`);
  const map = readData<ExamPointsFile>(language, `exam/${target.id}/points`);
  const papers = listed?.papers.flatMap((id) => readPaper(language, target, id, false)) ?? [];
  const mockSets = listed?.mockSets?.flatMap((id) => readPaper(language, target, id, true)) ?? [];
  const about = (id: string, questions: Question[]) =>
    questions
      .filter(({ points }) => points.includes(id))
      .sort((a, b) => a.points.indexOf(id) - b.points.indexOf(id));
  const all = [...papers, ...mockSets];
  return {
    papers,
    mockSets,
    groups: map?.groups.map((group) => ({ ...group, target })) ?? [],
    points:
      map?.points.map((point) => ({
        ...point,
        language,
        target,
        questions: about(
          point.id,
          all.flatMap(({ questions }) => questions),
        ),
        variations: about(
          point.id,
          all.flatMap(({ variations }) => variations),
        ),
      })) ?? [],
  };
}

const libraries = new Map<LanguageCode, ExamLibrary>();

export function examLibrary(language: LanguageCode): ExamLibrary {
  const known = libraries.get(language);
  if (known) return known;
  const targets = getExamTargetsForLanguage(language).map((target) => readTarget(language, target));
  const library: ExamLibrary = {
    papers: targets.flatMap(({ papers }) => papers),
    mockSets: targets.flatMap(({ mockSets }) => mockSets),
    groups: targets.flatMap(({ groups }) => groups),
    points: targets.flatMap(({ points }) => points),
  };
  libraries.set(language, library);
  return library;
}

/** A paper or a mock exam. */
export function findExam(language: LanguageCode, id: string): Paper | undefined {
  const { papers, mockSets } = examLibrary(language);
  return [...papers, ...mockSets].find((paper) => paper.id === id);
}

export function findExamQuestion(language: LanguageCode, id: string): Question | undefined {
  const { papers, mockSets } = examLibrary(language);
  for (const { questions, variations } of [...papers, ...mockSets]) {
    const question = [...questions, ...variations].find((one) => one.id === id);
    if (question) return question;
  }
  return undefined;
}
