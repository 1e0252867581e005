import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CONTENT_WIDTH } from '../../ui/responsive';
import { useGuestAuthSheet } from '../guest/guestSheet';
import { authToken } from './authMetrics';
import { useAuthTheme } from './useAuthTheme';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The floating panel at the bottom of every sign-in page. */
export function AuthPanelSurface({ style, children }: Props) {
  const { surface } = useAuthTheme();
  const fill = useGuestAuthSheet() ? surface.panelSheetFill : surface.panelFill;
  return (
    <View style={[styles.panel, { backgroundColor: fill, borderColor: surface.panelBorder }, style]}>
      {children}
    </View>
  );
}

export function AuthWhiteCard({ style, children }: Props) {
  const { surface } = useAuthTheme();
  return (
    <View
      style={[styles.card, { backgroundColor: surface.fieldFill, borderColor: surface.fieldBorder }, style]}
    >
      {children}
    </View>
  );
}

/** Says that the panel came up from below and can be pulled down again. */
export const SheetGrabber = () => <View style={styles.grabber} />;

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    maxWidth: CONTENT_WIDTH.prose,
    alignSelf: 'center',
    borderRadius: authToken.panelRadius,
    borderWidth: 0.5,
    boxShadow: '0px -6px 60px rgba(29,26,21,0.08)',
  },
  card: {
    minHeight: authToken.cardHeight,
    borderRadius: authToken.cardRadius,
    borderWidth: 0.6,
    paddingHorizontal: 18,
    paddingVertical: 14,
    justifyContent: 'center',
  },
  grabber: {
    alignSelf: 'center',
    width: 36,
    height: 5,
    borderRadius: 3,
    marginBottom: authToken.groupGap,
    backgroundColor: '#DCD8CF',
  },
});
