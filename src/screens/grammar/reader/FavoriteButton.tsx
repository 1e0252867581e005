import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { isGrammarFavorite, toggleGrammarFavorite } from '../../../courses/grammar/favorites';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Bookmark } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  chapter: { id: string; title: string; difficulty?: string; summary?: string };
}

export function FavoriteButton({ chapter }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const language = useLearningLanguage();
  const [isSaved, setSaved] = useState(() => isGrammarFavorite(language, chapter.id));
  // Another page may have taken it away.
  useFocusEffect(
    useCallback(() => setSaved(isGrammarFavorite(language, chapter.id)), [language, chapter.id]),
  );
  return (
    <Tap
      label={t(isSaved ? 'study.unfavoriteChapter' : 'study.favoriteChapter')}
      on={isSaved}
      haptic="selection"
      room={8}
      onPress={() => {
        toggleGrammarFavorite(language, chapter, !isSaved);
        setSaved(isGrammarFavorite(language, chapter.id));
      }}
      style={{ padding: 6 }}
    >
      <Bookmark
        size={21}
        strokeWidth={2.2}
        color={isSaved ? colors.accentInk : colors.ink2}
        fill={isSaved ? colors.accentInk : 'none'}
      />
    </Tap>
  );
}
