import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { GlassCircleBtn } from '../../ui/glass/StudyGlassControls';
import { Eraser, PenLine, SkipForward } from '../../ui/icons';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useSinglePress } from './useSinglePress';

export interface WriteToolsProps {
  /** The first item of the row. */
  bottomLeft?: ReactNode;
  /** What stands before the clear button. It is handed the item of a recording panel and finds the place for it. */
  beforeTools?(extra?: ReactNode): ReactNode;
  beforeAdvance?: ReactNode;
  /** Without it there is no advance button. */
  onAdvance?(): void;
  /** Else the text of "skip this word". */
  advanceLabel?: string;
  /** A pen in place of the skip sign. */
  advanceAsWrite?: boolean;
  toolSize?: number;
}

interface Props extends WriteToolsProps {
  extra?: ReactNode;
  clear(): void;
}

/** The round buttons under the pad. */
export function WriteTools(props: Props) {
  const { bottomLeft, beforeTools, beforeAdvance, onAdvance, toolSize = 36, extra, clear } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={styles.row}>
      {bottomLeft}
      <View style={styles.space} />
      {beforeTools ? beforeTools(extra) : extra}
      <GlassCircleBtn size={toolSize} onPress={clear} accessibilityLabel={t('study.clearInk')}>
        <Eraser size={toolSize / 2} color={colors.ink2} />
      </GlassCircleBtn>
      {beforeAdvance}
      {onAdvance && (
        <AdvanceButton
          size={toolSize}
          label={props.advanceLabel ?? t('study.skipWord')}
          asWrite={props.advanceAsWrite}
          onAdvance={onAdvance}
        />
      )}
    </View>
  );
}

interface AdvanceProps {
  size: number;
  label: string;
  asWrite?: boolean;
  onAdvance(): void;
}

function AdvanceButton({ size, label, asWrite = false, onAdvance }: AdvanceProps) {
  const { colors } = useAppTheme();
  const Sign = asWrite ? PenLine : SkipForward;
  return (
    <GlassCircleBtn size={size} accessibilityLabel={label} {...useSinglePress(onAdvance)}>
      <Sign size={size / 2} color={colors.ink2} />
    </GlassCircleBtn>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, pointerEvents: 'box-none' },
  space: { flex: 1, pointerEvents: 'none' },
});
