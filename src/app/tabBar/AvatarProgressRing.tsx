import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useAuth } from '../../auth/useAuth';
import { useUiLocale } from '../../i18n/uiLocale';
import { useDailyProgress } from '../../learning/plan/dailyProgress';
import { ProfileAvatarImage } from '../../ui/ProfileAvatarImage';
import { rootDockLayout } from '../../ui/rootDock';
import { tint } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';

const { barHeight: SIZE, ringStroke: STROKE, photoSize } = rootDockLayout;
const RADIUS = SIZE / 2 - 2.5;
const LENGTH = 2 * Math.PI * RADIUS;
const CIRCLE = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none' } as const;

interface Props {
  selected: boolean;
  onPress: () => void;
  onLongPress: () => void;
}

/** The way to the Profile tab: the learner's picture in a ring that closes as today's study gets done. */
export function AvatarProgressRing({ selected, onPress, onLongPress }: Props) {
  const { t } = useUiLocale();
  const { isDark, colors } = useAppTheme();
  const { user } = useAuth();
  const progress = useDailyProgress((today) => Math.min(1, Math.max(0, today.progress)));
  return (
    <Tap
      current={selected}
      label={t('nav.profile')}
      value={t('auth.a11y.todayProgress', { percent: Math.round(progress * 100) })}
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.button}
      pressedStyle={{ transform: [{ scale: 0.96 }] }}
    >
      <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
        <Circle {...CIRCLE} stroke={isDark ? 'rgba(255,255,255,0.1)' : tint(colors.accent, '33')} />
        {progress > 0 && (
          <Circle
            {...CIRCLE}
            stroke={colors.accent}
            strokeLinecap="round"
            strokeDasharray={LENGTH}
            strokeDashoffset={LENGTH * (1 - progress)}
            transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}
          />
        )}
      </Svg>
      <View>
        <ProfileAvatarImage url={user?.avatar} size={photoSize} />
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
});
