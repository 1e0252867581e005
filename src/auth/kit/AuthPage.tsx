import type { ReactNode } from 'react';
import { Animated, Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUiLocale } from '../../i18n/uiLocale';
import { useIsLowWindow } from '../../ui/FullPage';
import { ChevronLeft } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import type { Departure } from '../departure';
import {
  useDismissGuestAuthSheet,
  useGuestAuthSheet,
  useGuestLoginReason,
  useGuestSheetTopPad,
} from '../guest/guestSheet';
import { AuthKeyboardAvoider } from './AuthKeyboardAvoider';
import { AuthPanelBrandRow } from './AuthPanelBrandRow';
import { authLayout, authToken, PANEL_CONTENT_INSET } from './authMetrics';
import { AuthFrostedIcon, EmptyPlace, GuestEntryChip } from './chips';
import { AuthPanelSurface, SheetGrabber } from './surfaces';

interface Props {
  title: string;
  subtitle: string;
  warning?: boolean;
  /** The chevron at the upper left; the guest's sheet has none. */
  back?: { label: string; disabled: boolean; onPress: () => void };
  onGuest: () => void;
  departure: Departure;
  children: ReactNode;
}

/** A sign-in screen: the landscape with a way back and a way around, and the panel at the bottom. */
export function AuthPage(props: Props) {
  const { title, subtitle, warning, back, onGuest, departure, children } = props;
  const { t } = useUiLocale();
  const inSheet = useGuestAuthSheet();
  const reason = useGuestLoginReason();
  const dismiss = useDismissGuestAuthSheet();
  const paddingTop = useGuestSheetTopPad(useSafeAreaInsets().top);
  const pointerEvents = departure.isLeaving ? 'none' : 'auto';
  const { greeting } = departure;
  // A low window has no room above the panel: both ways out stand in its first row.
  const isLow = useIsLowWindow();
  const wayBack = !inSheet && back && <AuthFrostedIcon icon={ChevronLeft} {...back} />;
  const wayAround = !inSheet && <GuestEntryChip onPress={onGuest} />;
  return (
    <AuthKeyboardAvoider style={{ flex: 1 }}>
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <Animated.View style={[styles.chrome, departure.hero, { pointerEvents }]}>
          <Tap role="none" onPress={Keyboard.dismiss} style={[styles.landscape, { paddingTop }]}>
            {!inSheet && !isLow && (
              <View style={styles.ends}>
                {wayBack || <EmptyPlace />}
                {wayAround}
              </View>
            )}
          </Tap>
        </Animated.View>
        <Animated.View style={[styles.panel, departure.panel, { pointerEvents }]}>
          <AuthPanelSurface style={[styles.content, inSheet && styles.underGrabber]}>
            {inSheet && <SheetGrabber />}
            <AuthPanelBrandRow
              title={greeting?.title ?? title}
              subtitle={greeting?.subtitle ?? subtitle}
              warning={warning && !greeting}
              guest={inSheet}
              reason={reason}
              onClose={inSheet ? dismiss : undefined}
              closeLabel={t('common.close')}
              before={isLow && wayBack}
              after={isLow && wayAround}
            />
            {children}
          </AuthPanelSurface>
        </Animated.View>
      </ScrollView>
    </AuthKeyboardAvoider>
  );
}

const styles = StyleSheet.create({
  chrome: { flex: 1, minHeight: 0 },
  landscape: { flex: 1, paddingHorizontal: authLayout.brandInset, cursor: 'auto' },
  ends: { minHeight: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  panel: { marginHorizontal: authToken.panelInset, marginBottom: authToken.panelInset },
  content: {
    paddingHorizontal: PANEL_CONTENT_INSET,
    paddingTop: authToken.panelPadding,
    paddingBottom: authToken.panelBottomPadding,
  },
  underGrabber: { paddingTop: 8 },
});
