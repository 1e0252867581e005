import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { List } from '../../../../ui/icons';
import { Spinner } from '../../../../ui/Spinner';
import { tint } from '../../../../ui/styleHelpers';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { hairline } from '../../../../ui/theme/scales';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { libraryDesign, useLibraryDesign } from '../libraryDesign';

/** The bar under a page of the library. */
export function LibraryBottomBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const { colors } = useAppTheme();
  return (
    <View
      style={[
        styles.bar,
        { backgroundColor: colors.bg, borderTopColor: colors.line, paddingBottom: Math.max(8, bottom) },
      ]}
    >
      {/* The paper alone lets the page shine through. */}
      <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.paper }]} />
      {children}
    </View>
  );
}

interface Props {
  dueToday: number;
  isBusy: boolean;
  onManage(): void;
  onReview(): void;
  onContinue(): void;
}

export function BottomBar({ dueToday, isBusy, onManage, onReview, onContinue }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { accent, accentDeep } = useLibraryDesign();
  return (
    <LibraryBottomBar>
      <Tap label={t('library.manage')} onPress={onManage} style={styles.manage}>
        <List color={colors.ink2} size={18} strokeWidth={2.1} />
        <Text style={[styles.small, { color: colors.ink2 }]}>{t('library.manage')}</Text>
      </Tap>
      <Tap onPress={onReview} style={[styles.button, { backgroundColor: tint(accent, '24') }]}>
        <Text style={[styles.label, { color: accentDeep }]}>
          {t('library.reviewCount', { count: dueToday })}
        </Text>
      </Tap>
      <Tap
        label={t('library.continue')}
        busy={isBusy}
        onPress={onContinue}
        style={[styles.button, { backgroundColor: libraryDesign.accentDeep }]}
      >
        {isBusy ? (
          <Spinner silent size="small" color="#FFFFFF" />
        ) : (
          <Text style={[styles.label, { color: '#FFFFFF' }]}>{t('library.continue')}</Text>
        )}
      </Tap>
    </LibraryBottomBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 10,
    borderTopWidth: hairline,
  },
  manage: { width: 52, alignItems: 'center', gap: 1 },
  small: { fontSize: 10.5, lineHeight: 15 },
  button: { flex: 1, height: 46, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 14.5, lineHeight: 20, fontWeight: '700' },
});
