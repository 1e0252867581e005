import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import appleDark from '../../assets/auth/apple-dark.png';
import appleLight from '../../assets/auth/apple-light.png';
import weChatLogo from '../../assets/auth/wechat-logo.png';
import { picture } from '../../platform/picture';
import type { Icon } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { authToken } from './authMetrics';
import { useAuthTheme } from './useAuthTheme';

interface MethodProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

interface CircleProps extends MethodProps {
  fill?: string;
  outline?: boolean;
  children: ReactNode;
}

function MethodCircle({ label, onPress, disabled = false, fill, outline, children }: CircleProps) {
  return (
    <Tap
      label={label}
      disabled={disabled}
      room={5}
      onPress={onPress}
      style={[
        styles.circle,
        { backgroundColor: fill },
        outline && styles.outline,
        disabled && styles.disabled,
      ]}
      pressedStyle={styles.pressed}
    >
      {children}
    </Tap>
  );
}

interface AltMethodProps extends MethodProps {
  icon: Icon;
  tint: string;
  outline?: boolean;
}

export function AuthAltMethod({ icon: MethodIcon, tint, outline = false, ...method }: AltMethodProps) {
  const { colors, surface, isDark } = useAuthTheme();
  const onTint = isDark ? '#17181A' : '#FFFFFF';
  return (
    <MethodCircle {...method} outline={outline} fill={outline ? surface.fieldFill : tint}>
      <MethodIcon size={17} strokeWidth={2} color={outline ? colors.ink : onTint} />
    </MethodCircle>
  );
}

export function AuthWeChatMethod(method: MethodProps) {
  return (
    <MethodCircle {...method} fill="#07C160">
      <Image
        aria-hidden
        fadeDuration={0}
        resizeMode="contain"
        source={picture(weChatLogo)}
        style={styles.weChat}
      />
    </MethodCircle>
  );
}

export function AuthAppleMethod(method: MethodProps) {
  const { isDark } = useAuthTheme();
  return (
    <MethodCircle {...method}>
      <Image
        aria-hidden
        fadeDuration={0}
        source={picture(isDark ? appleDark : appleLight)}
        style={styles.apple}
      />
    </MethodCircle>
  );
}

const SIZE = authToken.methodSize;

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  outline: { borderWidth: 0.6, borderColor: '#DCD8CF' },
  pressed: { opacity: 0.78 },
  disabled: { opacity: 0.46 },
  weChat: { width: SIZE * 0.48, height: SIZE * 0.48 },
  apple: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
