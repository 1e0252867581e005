import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { GlassCircleBtn } from '../../ui/glass/StudyGlassControls';
import { glassControlStyle } from '../../ui/glassControlStyle';
import { Pause, Play, SkipBack, SkipForward, X } from '../../ui/icons';
import { Num } from '../../ui/Num';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import type { StrokeOrderPlayer } from './StrokeOrderPlayer';
import { useDemoColors } from './useDemoColors';
import { usePlayerValue } from './usePlayerValue';

interface Props {
  player: StrokeOrderPlayer;
  onClose(): void;
}

/** Plays, steps, slows down and ends the demonstration. */
export function StrokeOrderToolbar({ player, onClose }: Props) {
  const { isDark, colors } = useAppTheme();
  const { current, onCurrent } = useDemoColors();
  const { t } = useUiLocale();
  const index = usePlayerValue(player, (state) => state.index);
  const isLast = usePlayerValue(player, (state) => state.index >= state.count - 1);
  const playing = usePlayerValue(player, (state) => state.playing);
  const slow = usePlayerValue(player, (state) => state.slow);
  const Sign = playing ? Pause : Play;
  return (
    <View style={styles.row}>
      <View testID="korean-stroke-toggle">
        <GlassCircleBtn size={44} accessibilityLabel={t('study.strokesHide')} onPress={onClose}>
          <X size={20} color={colors.ink2} />
        </GlassCircleBtn>
      </View>
      <View style={styles.transport}>
        <Tap
          label={t('study.strokeDemo.previous')}
          onPress={() => player.seek(player.index - 1)}
          style={[styles.step, index === 0 && styles.dimmed]}
        >
          <SkipBack size={22} color={colors.ink2} />
        </Tap>
        <Tap
          label={t(playing ? 'study.strokeDemo.pause' : 'study.strokeDemo.play')}
          onPress={() => player.togglePlaying()}
          style={[styles.play, { backgroundColor: current }]}
        >
          <Sign size={24} color={onCurrent} fill={onCurrent} />
        </Tap>
        <Tap
          label={t('study.strokeDemo.next')}
          onPress={() => player.seek(player.index + 1)}
          style={[styles.step, isLast && styles.dimmed]}
        >
          <SkipForward size={22} color={colors.ink2} />
        </Tap>
      </View>
      <Tap
        label={t('study.strokeDemo.slow')}
        on={slow}
        onPress={() => player.toggleSlow()}
        style={[styles.step, glassControlStyle(isDark), slow && { backgroundColor: colors.accentSoft }]}
      >
        <Num style={[styles.speed, { color: slow ? colors.accentInk : colors.ink2 }]}>
          {slow ? '0.5×' : '1×'}
        </Num>
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  transport: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  step: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.3 },
  play: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  speed: { fontSize: 13, fontWeight: '700' },
});
