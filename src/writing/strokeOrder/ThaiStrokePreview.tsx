import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Text } from '../../ui/Text';
import { radius } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { ThaiPadCopybook } from '../thai/ThaiPadCopybook';
import { PreviewFooter } from './PreviewFooter';

/** Writes the word once, like a teacher in a copybook. */
export function ThaiStrokePreview({ text }: { text: string }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [{ round, running, ended }, setState] = useState({ round: 0, running: true, ended: false });
  const replay = () => setState({ round: round + 1, running: true, ended: false });
  const end = useCallback(() => setState((now) => ({ ...now, running: false, ended: true })), []);
  return (
    <View style={styles.column}>
      <View style={[styles.stage, { backgroundColor: colors.glassSoft, borderColor: colors.glassBorder }]}>
        <ThaiPadCopybook
          text={text}
          fontSize={Math.min(210, 620 / Math.max(1, [...text].length))}
          playing
          paused={!running}
          replayKey={round}
          onPlaybackEnd={end}
          fallback={<Text style={[styles.none, { color: colors.ink3 }]}>{t('handwriting.noStrokes')}</Text>}
        />
      </View>
      <PreviewFooter
        running={running}
        onReplay={replay}
        onToggle={ended ? replay : () => setState({ round, running: !running, ended })}
      >
        <Text style={[styles.note, { color: colors.ink3 }]}>{t('handwriting.note')}</Text>
      </PreviewFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 10 },
  stage: {
    flex: 1,
    minHeight: 230,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.lg,
    overflow: 'hidden',
  },
  none: { fontSize: 12, lineHeight: 18, fontWeight: '600', textAlign: 'center' },
  note: { fontSize: 10.5, lineHeight: 15 },
});
