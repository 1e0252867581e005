import type { ReactNode } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUiLocale } from '../../i18n/uiLocale';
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
  return (
    <AuthKeyboardAvoider style={{ flex: 1 }}>
      <Animated.View style={[styles.chrome, departure.hero, { pointerEvents }]}>
        <Tap role="none" onPress={Keyboard.dismiss} style={[styles.landscape, { paddingTop }]}>
          {!inSheet && (
            <View style={styles.ends}>
              {back ? <AuthFrostedIcon icon={ChevronLeft} {...back} /> : <EmptyPlace />}
              <GuestEntryChip onPress={onGuest} />
            </View>
          )}
        </Tap>
      </Animated.View>
      <Animated.View
        // Held sideways, the panel reaches over the way around, which must be pressed beside the card.
        style={[styles.panel, departure.panel, { pointerEvents: departure.isLeaving ? 'none' : 'box-none' }]}
      >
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
          />
          {children}
        </AuthPanelSurface>
      </Animated.View>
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
