import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { openInAcademy, type StackNavigation } from '../../../core/openInTab';
import { useRecordSearchHit } from '../../../core/queries/useSearch';
import type { SearchExample, WordSearchHit } from '../../../core/records/search';
import type { AcademyResultRow } from '../academy/academyRows';
import { useGlobalSearchNavigation } from '../useGlobalSearchNavigation';

export interface DetailTarget {
  wordId: string;
  title?: string;
}

/** What a tap on a result does; the query that led to it is remembered. */
export function useDictionaryTaps(query: string, remember: (term: string) => void) {
  const navigation = useNavigation() as StackNavigation;
  const { openGrammar } = useGlobalSearchNavigation();
  const recordHit = useRecordSearchHit();
  const [detail, setDetail] = useState({ target: undefined as DetailTarget | undefined, isOpen: false });

  // In a ref, so that the rows keep their actions while the learner types.
  const latest = useRef(query);
  latest.current = query;

  const openWord = useCallback((target: DetailTarget) => {
    Keyboard.dismiss();
    setDetail({ target, isOpen: true });
  }, []);

  const taps = useMemo(() => {
    function openHit(target: DetailTarget): void {
      remember(latest.current);
      recordHit(latest.current, target.wordId);
      openWord(target);
    }
    return {
      openEntry: ({ id, word }: WordSearchHit) => openHit({ wordId: id, title: word }),
      openExample: ({ wordId, word }: SearchExample) => openHit({ wordId, title: word }),
      openAcademy({ target }: AcademyResultRow): void {
        remember(latest.current);
        Keyboard.dismiss();
        if (target === 'papers') openInAcademy(navigation, 'ExamPractice', { tab: 'papers' });
        else if ('grammar' in target) openGrammar(target.grammar);
        else target.lesson.navigate(navigation);
      },
    };
  }, [remember, recordHit, openWord, openGrammar, navigation]);

  const closeDetail = () => setDetail((now) => ({ ...now, isOpen: false }));
  return { ...taps, openWord, detail, closeDetail };
}

export type DictionaryTaps = ReturnType<typeof useDictionaryTaps>;
