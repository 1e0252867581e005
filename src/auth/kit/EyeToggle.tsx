import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Eye, EyeOff } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { useAuthTheme } from './useAuthTheme';

interface Props {
  /** The characters can be read now. */
  visible: boolean;
  onPress: () => void;
  size?: number;
}

export function EyeToggle({ visible, onPress, size = 16 }: Props) {
  const { t } = useUiLocale();
  const { surface } = useAuthTheme();
  const Drawing = visible ? EyeOff : Eye;
  return (
    <Tap
      label={t(visible ? 'auth.login.hidePassword' : 'auth.login.showPassword')}
      room={8}
      onPress={onPress}
      style={styles.button}
    >
      <Drawing size={size} color={surface.inkFaint} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: { width: 38, height: 38, marginRight: -9, alignItems: 'center', justifyContent: 'center' },
});
