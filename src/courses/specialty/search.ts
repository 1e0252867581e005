import { currentUiLocale } from '../../core/currentUiLocale';
import { openInAcademy } from '../../core/openInTab';
import { bilingualText } from '../../i18n/bilingualText';
import { type AcademyLocalEntry, addLessons } from '../lessonSearch';
import { koreanSpecialtyCourse, registerBuiltInSpecialtyCourses } from './course';

type Texts = typeof import('../../data/outlines/kr/specialtyTexts')['specialtyTexts'];

const KINDS = ['soundChange', 'honorific'] as const;

function entriesOf(kind: (typeof KINDS)[number], texts: Texts): AcademyLocalEntry[] {
  const chinese = koreanSpecialtyCourse(kind, 'zh-CN');
  const english = koreanSpecialtyCourse(kind, 'en');
  return chinese.lessons.flatMap(({ id, title, koreanTitle }, i): AcademyLocalEntry[] => {
    const found = texts[id];
    if (!found) return [];
    const titles = { zh: title, en: english.lessons[i]?.title ?? title };
    const { summary, rule, others } = found;
    return [
      {
        hit: {
          id: `${kind}:${id}`,
          kind,
          resourceId: id,
          // The interface language may change after the index was made.
          get title() {
            return bilingualText(titles, currentUiLocale());
          },
          get subtitle() {
            return bilingualText(summary, currentUiLocale());
          },
          navigate: (navigation) =>
            openInAcademy(navigation, 'KoreanSpecialtyLesson', { kind, lessonId: id }),
        },
        primary: [titles.zh, titles.en, koreanTitle],
        secondary: [summary.zh, summary.en, rule.zh, rule.en, chinese.title, english.title],
        tertiary: others,
      },
    ];
  });
}

let isAdded = false;

/** Lets the Korean lessons on sounds and politeness be found. */
export async function loadSpecialtySearch(language: string): Promise<void> {
  if (language !== 'kr' || isAdded) return;
  const [{ specialtyTexts }] = await Promise.all([
    import('../../data/outlines/kr/specialtyTexts'),
    registerBuiltInSpecialtyCourses('kr'),
  ]);
  if (isAdded) return;
  isAdded = true;
  addLessons((searched) =>
    searched === 'kr' ? KINDS.flatMap((kind) => entriesOf(kind, specialtyTexts)) : [],
  );
}
