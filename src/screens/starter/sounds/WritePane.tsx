import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { useIsSideways } from '../../../ui/FullPage';
import { Eraser, Undo2 } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { WriteCanvas, type WriteCanvasHandle } from '../../../writing/pad/WriteCanvas';
import { PadFrame } from '../PadFrame';
import type { PaneProps } from './StudyPage';

/** The learner traces the item. Nobody judges it. */
export function WritePane({ stageZero }: PaneProps) {
  const { item, run, setInk, unwrite } = stageZero;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const language = useLearningLanguage();
  const isSideways = useIsSideways();
  const pad = useRef<WriteCanvasHandle>(null);
  if (!item) return null;
  const change = (act: (pad: WriteCanvasHandle) => void) => () => {
    if (pad.current) act(pad.current);
    unwrite();
  };
  const round = [styles.round, { backgroundColor: colors.surfaceSoft }];
  return (
    <>
      <View style={[styles.page, isSideways && styles.sideways]}>
        <View style={[styles.row, isSideways && styles.aside]}>
          <View style={[styles.texts, isSideways && styles.wholeRow]}>
            <AcademyText style={[styles.eyebrow, { color: colors.ink3 }]}>{t('sz.handwrite')}</AcademyText>
            <AcademyText
              role="heading"
              numberOfLines={isSideways ? 3 : 1}
              adjustsFontSizeToFit
              minimumFontScale={0.7}
              style={[styles.title, { color: colors.ink }]}
            >
              {t('sz.traceTitle', { front: item.front })}
            </AcademyText>
          </View>
          <Tap label={t('sz.undo')} onPress={change((canvas) => canvas.undo())} style={round}>
            <Undo2 size={18} strokeWidth={2.3} color={colors.ink2} />
          </Tap>
          <Tap label={t('sz.clear')} onPress={change((canvas) => canvas.clear())} style={round}>
            <Eraser size={18} strokeWidth={2.3} color={colors.ink2} />
          </Tap>
        </View>
        <PadFrame least={isSideways ? 150 : 220}>
          <WriteCanvas
            ref={pad}
            embedded
            hint={item.front}
            language={language}
            backgroundColor="transparent"
            onInkChange={(isEmpty) => setInk(!isEmpty)}
            onStrokeEnd={() => {}}
          />
        </PadFrame>
      </View>
      {/* The longer text keeps its place, or the pad would grow under the first stroke. */}
      <View>
        <AcademyText
          aria-hidden={run.hasInk}
          style={[styles.note, { color: colors.ink3 }, run.hasInk && styles.unseen]}
        >
          {t('sz.writeFirst')}
        </AcademyText>
        {run.hasInk && (
          <AcademyText style={[styles.note, styles.over, { color: colors.ink3 }]}>
            {t('sz.writtenNext')}
          </AcademyText>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // The note stands right below the pad, which does not fill a tall window.
  page: { flex: 1, maxHeight: 432, gap: 12 },
  sideways: { flexDirection: 'row' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, minWidth: 0 },
  eyebrow: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  title: { fontSize: 18, lineHeight: 25, fontWeight: '800' },
  aside: { width: 150, flexWrap: 'wrap', alignContent: 'center' },
  wholeRow: { flexBasis: '100%' },
  round: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  note: { fontSize: 13, lineHeight: 19, textAlign: 'center' },
  unseen: { opacity: 0 },
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
});
