import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../core/learningLanguage';
import type { ClassroomWord } from '../../core/records/word';
import { learningContent } from '../../i18n/learningContent';
import { useUiLocale } from '../../i18n/uiLocale';
import { inBrackets } from '../../lang/inBrackets';
import { useWordFavorite } from '../../learning/favorites/useWordFavorite';
import { soundBeside } from '../../learning/forms/readingBeside';
import { Star, X } from '../../ui/icons';
import { SfSpeakerIcon } from '../../ui/SfSpeakerIcon';
import { tint } from '../../ui/styleHelpers';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { canPlayDetailAudio, playDetailAudio } from '../detail/playDetailAudio';
import { WordRoundButton } from '../detail/WordRoundButton';

interface Props {
  word?: ClassroomWord;
  wordId: string;
  fallbackTitle: string;
  onClose: () => void;
}

export function LookupDetailHeader({ word, wordId, fallbackTitle, onClose }: Props) {
  const { locale, t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  const term = word?.word || fallbackTitle;
  const first = word?.classes[0];
  const { reading, latin } = word ? soundBeside(word) : {};
  const meta = [
    reading && inBrackets(reading),
    latin,
    first?.className && learningContent(first.className, locale, language, word?.contentLocale),
    first?.learningAids?.examLevel,
  ].filter(Boolean);
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Text
          lang={language}
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.6}
          style={[styles.term, { color: colors.ink, fontFamily: fonts.content }]}
        >
          {term}
        </Text>
        <HeaderButton
          label={t('study.playWord', { term })}
          disabled={!word || !canPlayDetailAudio(word.word, word.audioUrl)}
          onPress={() => word && void playDetailAudio(word.word, word.audioUrl).catch(() => {})}
        >
          <SfSpeakerIcon color={colors.ink2} size={18} />
        </HeaderButton>
        <FavoriteButton wordId={wordId} />
        <HeaderButton label={t('common.close')} onPress={onClose}>
          <X color={colors.ink2} size={18} strokeWidth={2.2} />
        </HeaderButton>
      </View>
      {meta.length > 0 && <Text style={[styles.meta, { color: colors.ink3 }]}>{meta.join(' · ')}</Text>}
    </View>
  );
}

function FavoriteButton({ wordId }: { wordId: string }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { available, isFavorite, isReading, pending, toggle } = useWordFavorite(wordId);
  if (!available) return null;
  return (
    <HeaderButton
      label={t(isFavorite ? 'study.unfavoriteWord' : 'study.favoriteWord')}
      // Until it is known whether the word is saved, a press might save it twice.
      disabled={pending || isReading}
      onPress={toggle}
    >
      <Star
        color={isFavorite ? colors.amber : colors.ink2}
        fill={isFavorite ? colors.amber : 'none'}
        size={18}
        strokeWidth={2}
      />
    </HeaderButton>
  );
}

/** Quieter than the controls of the word below. */
function HeaderButton(props: Omit<ComponentProps<typeof WordRoundButton>, 'size' | 'fill'>) {
  const { colors } = useAppTheme();
  return <WordRoundButton {...props} size={36} fill={tint(colors.ink, '0F')} />;
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 18, paddingTop: 4, paddingBottom: 6, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  term: { flex: 1, fontSize: 24, lineHeight: 36, fontWeight: '700' },
  meta: { fontSize: 13, lineHeight: 19 },
});
