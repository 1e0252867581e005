import { StyleSheet } from 'react-native';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { authLayout } from './authMetrics';
import { useAuthTheme } from './useAuthTheme';

interface Props {
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A quiet line of text that leads elsewhere. */
export function PanelLink({ label, disabled, onPress }: Props) {
  const { surface, fonts } = useAuthTheme();
  return (
    <Tap disabled={disabled} onPress={onPress} style={styles.link} pressedStyle={styles.pressed}>
      <Text style={[styles.label, { fontFamily: fonts.uiBold, color: surface.link }]}>{label}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  link: {
    alignSelf: 'center',
    minHeight: authLayout.linkRowHeight,
    paddingHorizontal: 12,
    marginTop: 4,
    justifyContent: 'center',
  },
  pressed: { opacity: 0.78 },
  label: { fontSize: 12.5, fontWeight: '700' },
});
