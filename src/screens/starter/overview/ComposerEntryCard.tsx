import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronRight, Grid2x2 } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** The way to building syllables. */
export function ComposerEntryCard({ onPress }: { onPress(): void }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <Tap label={t('starter.openComposerA11y')} onPress={onPress} style={[academyCard(colors), styles.card]}>
      <View style={[styles.tile, { backgroundColor: colors.accentSoft }]}>
        <Grid2x2 size={20} strokeWidth={2.2} color={colors.accentInk} />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.title, { color: colors.ink }]}>{t('starter.composerCardTitle')}</Text>
        <Text style={[styles.sub, { color: colors.ink3 }]}>{t('starter.composerCardSub')}</Text>
      </View>
      <Text style={[styles.start, { color: colors.accentInk }]}>{t('starter.composerStart')}</Text>
      <ChevronRight size={16} strokeWidth={2.2} color={colors.accentInk} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14 },
  tile: { width: 40, height: 40, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '700' },
  sub: { fontSize: 12.5, lineHeight: 18 },
  start: { fontSize: 13, lineHeight: 18, fontWeight: '700' },
});
