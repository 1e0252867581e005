import type { Call } from '../../call';
import { findChapter, grammarLibrary, topicsOf } from '../../content/grammarLibrary';
import { Refusal } from '../../refusal';

export const noSuchChapter = () => new Refusal(404, { zh: '找不到这一章', en: 'We can’t find this chapter' });

export const tree = ({ language, locale }: Call) => grammarLibrary(language, locale);

export function categories(call: Call) {
  return tree(call).map(({ subcategories: _, ...category }) => category);
}

export function subcategories(call: Call) {
  const id = call.input.text('categoryId');
  const category = tree(call).find((one) => one.id === id);
  if (!category) throw noSuchChapter();
  return (category.subcategories ?? []).map(({ chapters: _, ...topic }) => topic);
}

export function chapters(call: Call) {
  const id = call.input.text('subcategoryId');
  const topic = topicsOf(tree(call)).find((one) => one.id === id);
  if (!topic) throw noSuchChapter();
  return topic.chapters ?? [];
}

export function chapter({ input, language, locale }: Call) {
  const found = findChapter(language, input.text('id'), locale);
  if (!found) throw noSuchChapter();
  return found;
}
