import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Text } from '../../ui/Text';
import { radius } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useWritingGuide } from '../guides/useWritingGuide';
import { GuideDrawing } from './GuideDrawing';
import { PreviewFooter } from './PreviewFooter';

const STEP_MS = 820;

/** All strokes at once, numbered, with a highlight that walks through them. */
export function CatalogStrokePreview({ text, language }: { text: string; language: string }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const strokes = useWritingGuide(text, language);
  const [shown, setShown] = useState({ strokes, index: 0, running: true });
  if (shown.strokes !== strokes) setShown({ strokes, index: 0, running: true });
  const { index, running } = shown;

  const count = strokes.length;
  useEffect(() => {
    if (!running || count < 2) return;
    const timer = setInterval(() => setShown((now) => ({ ...now, index: (now.index + 1) % count })), STEP_MS);
    return () => clearInterval(timer);
  }, [running, count]);

  if (count === 0) {
    return (
      <View style={[styles.stage, styles.empty, { borderColor: colors.line }]}>
        <Text style={[styles.none, { color: colors.ink3 }]}>{t('handwriting.noStrokes')}</Text>
      </View>
    );
  }
  return (
    <View style={styles.column}>
      <View style={[styles.stage, { backgroundColor: colors.glassSoft, borderColor: colors.glassBorder }]}>
        <GuideDrawing text={text} language={language} strokes={strokes} current={index} />
      </View>
      <PreviewFooter
        running={running}
        onReplay={() => setShown({ strokes, index: 0, running: true })}
        onToggle={() => setShown({ ...shown, running: !running })}
      >
        <Text style={[styles.count, { color: colors.ink3 }]}>
          {t('handwriting.strokeProgress', { current: index + 1, total: count })}
        </Text>
      </PreviewFooter>
      <Text style={[styles.note, { color: colors.ink3 }]}>{t('handwriting.note')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 10 },
  stage: { flex: 1, minHeight: 230, borderWidth: 1, borderRadius: radius.lg, overflow: 'hidden' },
  empty: { alignItems: 'center', justifyContent: 'center' },
  none: { fontSize: 12, lineHeight: 18, fontWeight: '600' },
  count: { fontSize: 11.5, lineHeight: 17, fontWeight: '700' },
  note: { fontSize: 10.5, lineHeight: 15, textAlign: 'center' },
});
