import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Bookmark } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { difficultyLook } from '../reader/difficulty';
import { Chip } from '../teach/Chip';
import type { ShownFavorite } from './useCurrentTexts';

interface Props {
  favorite: ShownFavorite;
  onOpen(): void;
  onRemove(): void;
}

export function FavoriteRow({ favorite, onOpen, onRemove }: Props) {
  const { title, summary, difficulty, contentLocale } = favorite;
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const look = difficultyLook(difficulty);
  return (
    <View style={styles.row}>
      <Tap onPress={onOpen} style={styles.texts}>
        {difficulty ? (
          <View style={styles.badge}>
            <Chip
              label={look ? t(look.label) : difficulty}
              color={look ? look.color(colors) : colors.blueInk}
            />
          </View>
        ) : null}
        <AcademyText
          contentLocale={contentLocale}
          numberOfLines={2}
          style={[styles.title, { color: colors.ink }]}
        >
          {title}
        </AcademyText>
        {summary ? (
          <AcademyText
            contentLocale={contentLocale}
            numberOfLines={2}
            style={[styles.summary, { color: colors.ink2 }]}
          >
            {summary}
          </AcademyText>
        ) : null}
      </Tap>
      <Tap label={t('grammar.favUnsave', { title })} room={6} onPress={onRemove} style={styles.remove}>
        <Bookmark size={20} color={colors.accentInk} fill={colors.accentInk} />
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 14, paddingRight: 8 },
  texts: { flex: 1, minWidth: 0, gap: 3, paddingVertical: 12 },
  badge: { alignSelf: 'flex-start' },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '800' },
  summary: { fontSize: 13, lineHeight: 19 },
  remove: { padding: 8 },
});
