import type { MessageKey } from '../../../i18n/messages';

interface FormTable {
  /** The word classes, by the number under which the server knows each. */
  classes: readonly { key: string; label: MessageKey }[];
  /** The member of an entry that holds each form. */
  forms: readonly { field: string; label: MessageKey }[];
  search: MessageKey;
}

const ALL = { key: '0', label: 'common.all' } as const;

const KOREAN: FormTable = {
  search: 'study.searchKrPlaceholder',
  classes: [ALL, { key: '1', label: 'study.catVerb' }, { key: '2', label: 'study.catAdj' }],
  forms: [
    { field: 'haeyo', label: 'study.formHaeyo' },
    { field: 'hamnida', label: 'study.formHamnida' },
    { field: 'past', label: 'study.formPast' },
    { field: 'future', label: 'study.formFuture' },
    { field: 'negation', label: 'study.formNegation' },
    { field: 'progressive', label: 'study.formProgressive' },
    { field: 'want', label: 'study.formWant' },
    { field: 'able', label: 'study.formAble' },
    { field: 'imperative', label: 'study.formKrImperative' },
    { field: 'connective', label: 'study.formConnective' },
    { field: 'conditional', label: 'study.formConditional' },
  ],
};

const JAPANESE: FormTable = {
  search: 'study.searchJaPlaceholder',
  classes: [
    ALL,
    { key: '1', label: 'study.catGodan' },
    { key: '2', label: 'study.catIchidan' },
    { key: '3', label: 'study.catIrregular' },
    { key: '4', label: 'study.catIAdj' },
    { key: '5', label: 'study.catNaAdj' },
  ],
  forms: [
    { field: 'masu', label: 'study.formMasu' },
    { field: 'te', label: 'study.formTe' },
    { field: 'ta', label: 'study.formTa' },
    { field: 'nai', label: 'study.formNai' },
    { field: 'nakatta', label: 'study.formNakatta' },
    { field: 'ba', label: 'study.formBa' },
    { field: 'kano', label: 'study.formPotential' },
    { field: 'ishi', label: 'study.formVolitional' },
    { field: 'shieki', label: 'study.formCausative' },
    { field: 'ukemi', label: 'study.formPassive' },
    { field: 'meirei', label: 'study.formImperative' },
  ],
};

export const formTableOf = (language: string): FormTable => (language === 'kr' ? KOREAN : JAPANESE);
