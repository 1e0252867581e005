import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ON_TINT } from '../../../lessons/kit/academyTints';
import { AcademyText } from '../../../ui/AcademyText';
import { type Icon, Volume2 } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap, type TapProps } from '../../../ui/Tap';
import type { LessonPalette } from './lessonPalette';

const HELD = { opacity: 0.72 };

interface Labelled {
  p: LessonPalette;
  label: string;
  onPress(): void;
}

/** Leaves the lesson. */
export function RoundButton({ p, label, onPress, children }: Labelled & { children: ReactNode }) {
  return (
    <Tap
      haptic="selection"
      label={label}
      room={6}
      onPress={onPress}
      pressedStyle={HELD}
      style={[styles.round, { backgroundColor: p.card, borderColor: p.ring }]}
    >
      {children}
    </Tap>
  );
}

interface IconProps extends Omit<Labelled, 'p'> {
  disabled?: boolean;
  children: ReactNode;
}

/** Leads to the line before or after. */
export function IconButton({ label, disabled, onPress, children }: IconProps) {
  return (
    <Tap label={label} disabled={disabled} room={6} onPress={onPress} pressedStyle={HELD} style={styles.icon}>
      {children}
    </Tap>
  );
}

interface PrimaryProps extends Labelled {
  icon: Icon;
  /** Puts the icon after the label. */
  trailing?: boolean;
  /** In place of the tint. */
  color?: string;
  disabled?: boolean;
}

export function PrimaryButton({
  p,
  label,
  icon: Drawing,
  trailing = false,
  color = p.tint,
  disabled,
  onPress,
}: PrimaryProps) {
  const ink = disabled ? p.faint : ON_TINT;
  const icon = <Drawing size={18} strokeWidth={2.4} color={ink} />;
  return (
    <Tap
      disabled={disabled}
      onPress={onPress}
      pressedStyle={HELD}
      style={[styles.primary, { backgroundColor: disabled ? p.track : color }]}
    >
      {!trailing && icon}
      <AcademyText style={[styles.primaryLabel, { color: ink }]}>{label}</AcademyText>
      {trailing && icon}
    </Tap>
  );
}

export function DetailButton({ p, label, onPress }: Labelled) {
  return (
    <Tap
      haptic="selection"
      onPress={onPress}
      pressedStyle={HELD}
      room={8}
      style={[styles.detail, { backgroundColor: tint(p.tint, '1f') }]}
    >
      <AcademyText style={[styles.small, { color: p.tint }]}>{label}</AcademyText>
    </Tap>
  );
}

export function PlayButton({ p, playing = false, onPress }: Omit<Labelled, 'label'> & { playing?: boolean }) {
  const { t } = useUiLocale();
  return (
    <Tap
      label={t('common.playAudio')}
      onPress={onPress}
      pressedStyle={HELD}
      style={[styles.play, { backgroundColor: playing ? p.tint : p.chip }]}
    >
      <Volume2 size={14} strokeWidth={2.4} color={playing ? ON_TINT : p.tint} />
    </Tap>
  );
}

interface ChipProps extends Labelled {
  icon: Icon;
  haptic?: TapProps['haptic'];
}

export function ActionChip({ p, label, icon: Drawing, haptic, onPress }: ChipProps) {
  return (
    <Tap
      haptic={haptic}
      onPress={onPress}
      pressedStyle={HELD}
      room={7}
      style={[styles.action, { backgroundColor: p.chip }]}
    >
      <Drawing size={14} color={p.ink2} />
      <AcademyText style={[styles.small, { color: p.ink2 }]}>{label}</AcademyText>
    </Tap>
  );
}

const styles = StyleSheet.create({
  round: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 0.6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  primary: {
    minHeight: 52,
    borderRadius: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  primaryLabel: { fontSize: 16, lineHeight: 22, fontWeight: '800' },
  detail: { minHeight: 27, paddingHorizontal: 10, borderRadius: 9, justifyContent: 'center' },
  small: { fontSize: 12, lineHeight: 18, fontWeight: '700' },
  play: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  action: {
    minHeight: 30,
    paddingHorizontal: 10,
    borderRadius: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
});
