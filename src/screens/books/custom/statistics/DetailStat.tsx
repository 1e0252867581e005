import { StyleSheet } from 'react-native';
import type { MessageKey } from '../../../../i18n/messages';
import { useUiLocale } from '../../../../i18n/uiLocale';
import type { Icon } from '../../../../ui/icons';
import { Num } from '../../../../ui/Num';
import { AppSettingGroup } from '../../../../ui/settings/AppSettingGroup';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { LibraryProgress } from '../../library/LibraryMeters';

interface Props {
  icon: Icon;
  label: MessageKey;
  value: string | number;
  accent?: boolean;
  /** A share in percent, drawn as a bar. */
  bar?: number;
}

export function DetailStat({ icon: Sign, label, value, accent, bar }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const ink = accent ? colors.accentInk : colors.ink;
  return (
    <AppSettingGroup style={styles.tile}>
      <Sign color={accent ? colors.accentInk : colors.ink3} size={17} strokeWidth={2.1} />
      <Num style={[styles.value, { color: ink }]}>{value}</Num>
      <Text style={[styles.label, { color: colors.ink3 }]}>{t(label)}</Text>
      {bar !== undefined && <LibraryProgress percent={bar} color={colors.accent} />}
    </AppSettingGroup>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, flexBasis: '45%', minWidth: 0, padding: 13, gap: 3 },
  value: { fontSize: 22, lineHeight: 29, fontWeight: '800' },
  label: { fontSize: 11.5, lineHeight: 16, fontWeight: '500' },
});
