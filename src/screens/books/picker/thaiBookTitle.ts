import type { WordBook } from '../../../core/records/book';

/** The Chinese titles by which the catalogue knows its Thai books, with the English ones. */
const THAI_BOOK_TITLES: Record<string, readonly [name: string, english: string]> = {
  th_wb_alpha: ['泰语 · 辅音入门', 'Thai · Consonants'],
  th_pop_100: ['泰语 · 初识', 'Thai · First Steps'],
  th_pop_500: ['泰语 · 入门', 'Thai · Beginner'],
  th_core2k: ['泰语 · 基础', 'Thai · Essentials'],
  th_jb_1: ['泰语 · 基础巩固', 'Thai · Foundation Practice'],
  th_wb_core: ['日常表达', 'Everyday Expressions'],
  th_sub_01: ['日常口语', 'Everyday Conversation'],
  th_top5k: ['泰语 · 进阶', 'Thai · Intermediate'],
  th_cmn_01: ['泰语 · 词汇拓展', 'Thai · Vocabulary Expansion'],
  th_tnc_01: ['书面表达', 'Written Thai'],
  th_web_01: ['网络阅读', 'Online Reading'],
  th_ttc_01: ['课堂词汇', 'Classroom Vocabulary'],
  th_obec_p1: ['小学泰语 · 一年级', 'Primary Thai · Grade 1'],
  th_obec_p2: ['小学泰语 · 二年级', 'Primary Thai · Grade 2'],
  th_obec_p3: ['小学泰语 · 三年级', 'Primary Thai · Grade 3'],
  th_obec_p4: ['小学泰语 · 四年级', 'Primary Thai · Grade 4'],
  th_obec_p5: ['小学泰语 · 五年级', 'Primary Thai · Grade 5'],
  th_obec_p6: ['小学泰语 · 六年级', 'Primary Thai · Grade 6'],
};

/** Books that learners should see under another name than the catalogue's. */
const RENAMED: Record<string, readonly [name: string, english: string]> = {
  th_fsi: ['泰语高频基础 1500', 'High-frequency Thai · 1500'],
  th_life: ['泰语高频基础 800', 'High-frequency Thai · 800'],
  th_jb480: ['泰语高频入门 480', 'High-frequency Thai · 480'],
};

/** If the server has given the book a new name, that name is kept. */
export function thaiBookTitle({ id, name }: Pick<WordBook, 'id' | 'name'>, english = false): string {
  const known = THAI_BOOK_TITLES[id];
  if (known?.[0] === name) return known[english ? 1 : 0];
  const part = /^th_jb_([1-4])$/.exec(id)?.[1];
  if (part && /^基础泰语 [1-4] 单词表$/.test(name)) {
    return english ? `Frequency practice · Part ${part}` : `高频词分册 · 第 ${part} 册`;
  }
  return RENAMED[id]?.[english ? 1 : 0] ?? name;
}
