import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../i18n/uiLocale';
import { GradientPill } from './GradientPill';
import { Sprout } from './icons';
import { Text } from './Text';
import { fonts } from './theme/fonts';
import { useAppTheme } from './theme/useAppTheme';

interface Props {
  /** The way on. */
  action?: { label: string; onPress(): void };
}

/** In place of a page or a course that does not exist yet. */
export function StandIn({ action }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View style={styles.column}>
      <View style={[styles.mark, { backgroundColor: colors.accentSoft }]}>
        <Sprout size={38} strokeWidth={1.7} color={colors.accentInk} />
      </View>
      <Text accessibilityRole="header" style={[styles.title, { color: colors.ink }]}>
        {t('shell.notBuilt.title')}
      </Text>
      <Text style={[styles.body, { color: colors.ink2 }]}>{t('shell.notBuilt.body')}</Text>
      {action && (
        <View style={styles.action}>
          <GradientPill {...action} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
  mark: { width: 88, height: 88, borderRadius: 30, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 22, fontFamily: fonts.uiBold, fontSize: 20, lineHeight: 28 },
  body: { marginTop: 8, maxWidth: 320, fontSize: 14, lineHeight: 22, textAlign: 'center' },
  action: { marginTop: 24, minWidth: 160 },
});
