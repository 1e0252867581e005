import type { Call } from '../../call';
import { grammarChapter, grammarLibrary, topicsOf } from '../../content/grammarLibrary';
import { Refusal } from '../../refusal';

export const noSuchChapter = () => new Refusal(404, { zh: '找不到这一章', en: 'We can’t find this chapter' });

export const tree = ({ language, locale }: Call) => grammarLibrary(language, locale);

export async function categories(call: Call) {
  return (await tree(call)).map(({ subcategories: _, ...category }) => category);
}

export async function subcategories(call: Call) {
  const id = call.input.text('categoryId');
  const category = (await tree(call)).find((one) => one.id === id);
  if (!category) throw noSuchChapter();
  return (category.subcategories ?? []).map(({ chapters: _, ...topic }) => topic);
}

export async function chapters(call: Call) {
  const id = call.input.text('subcategoryId');
  const topic = topicsOf(await tree(call)).find((one) => one.id === id);
  if (!topic) throw noSuchChapter();
  return topic.chapters ?? [];
}

export async function chapter({ input, language, locale }: Call) {
  const found = await grammarChapter(language, input.text('id'), locale);
  if (!found) throw noSuchChapter();
  return found;
}
