import type { BookListFilter } from '../../../core/endpoints/bookApi';
import type { WrongAnswerEvent } from '../../../core/endpoints/wrongAnswerApi';
import type { MessageKey } from '../../../i18n/messages';

export const CATEGORY_LABELS: Record<BookListFilter['category'], MessageKey> = {
  forget: 'profile.toConsolidate',
  remember: 'profile.consolidated',
  all: 'common.all',
};

const MODULES: Record<WrongAnswerEvent['module'], MessageKey> = {
  vocabulary: 'profile.moduleVocab',
  classroom: 'profile.moduleClassroom',
  write: 'profile.moduleWrite',
  typing: 'profile.moduleTyping',
  origami: 'profile.moduleOrigami',
  match: 'profile.moduleMatch',
  eliminate: 'profile.moduleEliminate',
  listening: 'profile.moduleListening',
};

/** Where a word was missed; a newer server may name places that are not known here. */
export const moduleLabel = (module: string): MessageKey =>
  (MODULES as Record<string, MessageKey | undefined>)[module] ?? 'profile.moduleAll';
