import { View } from 'react-native';
import { Pause, Play } from '../../ui/icons';
import { Tap } from '../../ui/Tap';

interface Props {
  size: number;
  color: string;
  background: string;
  playing?: boolean;
  disabled?: boolean;
  label: string;
  onPress(): void;
}

export function PlayCircle({
  size,
  color,
  background,
  playing = false,
  disabled = false,
  label,
  onPress,
}: Props) {
  const Sign = playing ? Pause : Play;
  return (
    <Tap
      label={label}
      on={playing}
      disabled={disabled}
      room={6}
      onPress={onPress}
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: background,
        alignItems: 'center',
        justifyContent: 'center',
      }}
      pressedStyle={{ opacity: 0.78 }}
    >
      {/* A triangle looks centred a little to the right of the middle. */}
      <View style={{ marginLeft: playing ? 0 : 1 }}>
        <Sign size={Math.round(size * 0.44)} color={color} fill={color} strokeWidth={2} />
      </View>
    </Tap>
  );
}
