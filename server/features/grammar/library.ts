import { grammarOutline } from '../../../src/courses/grammar/outline';
import { inCharacters } from '../../../src/courses/starter/cantoneseForms';
import type { Call } from '../../call';
import { findChapter, grammarLibrary, topicsOf } from '../../content/grammarLibrary';
import { Refusal } from '../../refusal';

export const noSuchChapter = () => new Refusal(404, { zh: '找不到这一章', en: 'We can’t find this chapter' });

/** What titles quote of Cantonese stands in the learner's own script, as it does in the lessons. */
function asLearnerReads<Content>(content: Content, { language, locale, cantonese }: Call): Content {
  const isTraditional = language !== 'yue' || cantonese.script === 'hant' || locale === 'zh-TW';
  return isTraditional ? content : inCharacters(content, grammarOutline(language)?.about?.simplified ?? {});
}

export const tree = (call: Call) => asLearnerReads(grammarLibrary(call.language, call.locale), call);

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

export function chapter(call: Call) {
  const found = findChapter(call.language, call.input.text('id'), call.locale);
  if (!found) throw noSuchChapter();
  const { content, ...ref } = found;
  return { ...asLearnerReads(ref, call), content };
}
