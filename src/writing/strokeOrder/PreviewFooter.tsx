import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Pause, Play, RotateCcw } from '../../ui/icons';
import { glassCircle } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  children: ReactNode;
  running: boolean;
  onReplay(): void;
  onToggle(): void;
}

/** The buttons under a preview, next to what it says of itself. */
export function PreviewFooter({ children, running, onReplay, onToggle }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const round = glassCircle(colors, 34);
  const sign = { size: 16, color: colors.ink2, strokeWidth: 2.2 };
  return (
    <View style={styles.footer}>
      <View style={styles.text}>{children}</View>
      <Tap label={t('handwriting.replay')} onPress={onReplay} style={round}>
        <RotateCcw {...sign} />
      </Tap>
      <Tap label={t(running ? 'handwriting.pause' : 'handwriting.play')} onPress={onToggle} style={round}>
        {running ? <Pause {...sign} /> : <Play {...sign} />}
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { minHeight: 36, paddingHorizontal: 4, flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
});
