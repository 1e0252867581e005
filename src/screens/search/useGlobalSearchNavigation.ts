import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { openInAcademy, openWordDetail, type StackNavigation, stackKindOf } from '../../core/openInTab';
import type { GrammarHit } from '../../core/records/search';

function openGrammarHit(navigation: StackNavigation, { id, kind, title }: GrammarHit): void {
  if (kind === 'chapter') openInAcademy(navigation, 'GrammarReader', { chapterId: id, title });
  else if (kind === 'subcategory') openInAcademy(navigation, 'GrammarChapters', { subcategoryId: id, title });
  else openInAcademy(navigation, 'GrammarSub', { categoryId: id, title });
}

/** Leads from a hit to its page, across the tabs where need be. */
export function useGlobalSearchNavigation() {
  const navigation = useNavigation() as StackNavigation;
  return useMemo(
    () => ({
      stackKind: stackKindOf(navigation),
      openWord: (wordId: string, title?: string) => openWordDetail(navigation, { wordId, title }),
      openGrammar: (hit: GrammarHit) => openGrammarHit(navigation, hit),
    }),
    [navigation],
  );
}
