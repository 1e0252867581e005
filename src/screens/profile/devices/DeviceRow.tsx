import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Smartphone, Tablet } from '../../../ui/icons';
import { Spinner } from '../../../ui/Spinner';
import { AppListMetrics } from '../../../ui/settings/AppListMetrics';
import { AppRowIcon } from '../../../ui/settings/AppRowIcon';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { relativeDate } from './relativeDate';
import { deviceDetail, deviceName, type SignedInDevice } from './signedInDevice';

interface Props {
  device: SignedInDevice;
  working: boolean;
  onPress: () => void;
}

export function DeviceRow({ device, working, onPress }: Props) {
  const { t, locale } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const { isCurrent, platform, lastSeenAt, authorizedAt } = device;
  const name = deviceName(device, t);
  const action = t(isCurrent ? 'profile.dev.signOut' : 'profile.dev.removeShort');
  const date = relativeDate(lastSeenAt ?? authorizedAt, locale, t('profile.dev.noRecord'));
  return (
    <View style={styles.row}>
      <AppRowIcon
        icon={/ipad/i.test(platform) ? Tablet : Smartphone}
        tint={isCurrent ? colors.green : colors.blue}
      />
      <View style={styles.copy}>
        <View style={styles.nameLine}>
          <Text numberOfLines={1} style={[styles.name, { fontFamily: fonts.uiBold, color: colors.ink }]}>
            {name}
          </Text>
          {isCurrent && (
            <View style={[styles.badge, { backgroundColor: tint(colors.green, '1F') }]}>
              <Text style={[styles.badgeText, { color: colors.green }]}>{t('profile.dev.current')}</Text>
            </View>
          )}
        </View>
        <Text numberOfLines={1} style={[styles.detail, { color: colors.ink3 }]}>
          {deviceDetail(device, locale)}
        </Text>
        <Text numberOfLines={1} style={[styles.seen, { color: colors.inkFaint }]}>
          {t('profile.dev.lastActive', { date })}
        </Text>
      </View>
      {working ? (
        <Spinner size="small" color={colors.accent} />
      ) : (
        <Tap
          label={`${action} ${name}`}
          room={8}
          onPress={onPress}
          style={styles.action}
          pressedStyle={styles.pressed}
        >
          <Text style={[styles.actionText, { fontFamily: fonts.uiBold }]}>{action}</Text>
        </Tap>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    paddingHorizontal: AppListMetrics.rowInset,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 11,
  },
  copy: { flex: 1, minWidth: 0, gap: 2 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 19 },
  badge: { height: 18, borderRadius: 9, paddingHorizontal: 7, justifyContent: 'center' },
  badgeText: { fontSize: 9, fontWeight: '900' },
  detail: { fontSize: 10.5, lineHeight: 15 },
  seen: { fontSize: 10, lineHeight: 14 },
  action: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  pressed: { opacity: 0.72 },
  actionText: { fontSize: 11, color: AppListMetrics.danger },
});
