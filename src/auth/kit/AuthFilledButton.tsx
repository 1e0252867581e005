import { StyleSheet } from 'react-native';
import { ArrowRight } from '../../ui/icons';
import { PressableScale } from '../../ui/PressableScale';
import { Spinner } from '../../ui/Spinner';
import { Text } from '../../ui/Text';
import { authToken } from './authMetrics';
import { useAuthTheme } from './useAuthTheme';

interface Props {
  title: string;
  onPress: () => void;
  enabled?: boolean;
  loading?: boolean;
  loadingTitle?: string;
  showsArrow?: boolean;
}

/** The one main button of a sign-in panel. */
export function AuthFilledButton(props: Props) {
  const { title, onPress, enabled = true, loading = false, loadingTitle = title, showsArrow } = props;
  const { colors, surface, fonts } = useAuthTheme();
  const isFilled = enabled || loading;
  return (
    <PressableScale
      haptic="light"
      pressedScale={0.98}
      disabled={!enabled}
      busy={loading}
      accessibilityLabel={title}
      onPress={onPress}
      style={[styles.button, { backgroundColor: isFilled ? colors.accent : surface.disabledFill }]}
    >
      {loading && <Spinner silent size="small" color={colors.onAccent} />}
      <Text
        style={[
          styles.title,
          { fontFamily: fonts.uiBold, color: isFilled ? colors.onAccent : surface.inkFaint },
        ]}
      >
        {loading ? loadingTitle : title}
      </Text>
      {showsArrow && !loading && <ArrowRight size={13} strokeWidth={2.8} color={colors.onAccent} />}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: {
    height: authToken.controlHeight,
    borderRadius: authToken.buttonRadius,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  title: { fontSize: 15.5, fontWeight: '700' },
});
