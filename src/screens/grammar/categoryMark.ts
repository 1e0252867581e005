/** The short sign of a category: its own icon, or the exam level in its name. */
export function categoryMark({ name, icon }: { name: string; icon?: string | null }): string | null {
  if (icon && [...icon].length <= 2) return icon;
  return /n[1-5]/i.exec(name)?.[0].toUpperCase() ?? null;
}

const LETTERS: Record<string, string> = { kr: '문', en: 'G', es: 'G', th: 'ว' };

export const cardMark = (category: { name: string; icon?: string | null }, language: string): string =>
  categoryMark(category) ?? [...category.name][0] ?? LETTERS[language] ?? '文';

const STEPS = [/初[级級]|Beginner/, /中[级級]|Intermediate/, /高[级級]|Advanced/];

/** In a course, its step tells more than the first letter of its name: the lower one, if it has two. */
export function choiceMark(category: { name: string; icon?: string | null }): string {
  const [step] = STEPS.flatMap((names) => names.exec(category.name) ?? []);
  return categoryMark(category) ?? (step ?? category.name).slice(0, 1);
}
