import type { ExamPaper } from '../../../core/records/exam';
import type { MessageKey } from '../../../i18n/messages';
import type { Translate } from '../../../i18n/uiLocale';
import { isSkillDrillPaper, topikDifficultyLabel } from '../rules/drills';

export interface PaperChapter {
  number: number;
  title: string;
  papers: ExamPaper[];
}

const CANTONESE: MessageKey[] = [
  'exam.pane.yue.initials',
  'exam.pane.yue.jyutping',
  'exam.pane.yue.vocab',
  'exam.pane.yue.grammar',
  'exam.pane.yue.passage',
];
const PACKS = 4;
const LEVELS: MessageKey[] = ['exam.diff.intro', 'exam.diff.standard', 'exam.diff.sprint'];

/** The papers of a target in chapters; an empty one is left out, and the others keep their numbers. */
export function paperChapters(papers: ExamPaper[], language: string, t: Translate): PaperChapter[] {
  const chapter = (title: MessageKey, own: (paper: ExamPaper, place: number) => boolean) => ({
    title: t(title),
    papers: papers.filter(own),
  });
  function chapters() {
    if (language === 'yue') {
      return CANTONESE.map((title, i) => chapter(title, (_, place) => Math.floor(place / PACKS) === i));
    }
    if (language === 'en') {
      return [
        chapter('exam.drills', isSkillDrillPaper),
        chapter('exam.pane.integratedRead', ({ contentKind }) => contentKind === 'full_mock'),
      ];
    }
    return LEVELS.map((title) =>
      chapter(title, (_, place) => topikDifficultyLabel(place, papers.length, t) === t(title)),
    );
  }
  return chapters()
    .map((own, i) => ({ number: i + 1, ...own }))
    .filter((own) => own.papers.length > 0);
}
