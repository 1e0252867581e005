import { StyleSheet, View } from 'react-native';
import type { ScenarioGate } from '../../../courses/scenario/gates';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Tap } from '../../../ui/Tap';
import { TickMark } from '../../../ui/TickMark';
import { CREAM, GOLD, withAlpha } from '../route/routePalette';
import { nightStyles, Say, Speaker } from './gatePieces';
import type { GateRun } from './gateRun';
import { NIGHT_BASE } from './NightBackdrop';

interface Props {
  language: string;
  production: ScenarioGate['production'];
  run: GateRun;
  onTick(item: number): void;
  onPlay(text: string): void;
}

/** The learner's own sentence, which they judge against a model. */
export function GateProduction({ language, production, run, onTick, onPlay }: Props) {
  const { t } = useUiLocale();
  const { prompt, reference, translation, checklist } = production;
  return (
    <>
      <View style={nightStyles.card}>
        <Say style={nightStyles.eyebrow}>{t('scenario.gate.productionTitle')}</Say>
        <Say style={styles.prompt}>{prompt}</Say>
        <Say style={nightStyles.faint}>{t('scenario.gate.productionHint')}</Say>
      </View>
      {run.referenceShown && (
        <>
          <View style={nightStyles.card}>
            <View style={styles.head}>
              <Say style={[nightStyles.eyebrow, { flex: 1 }]}>{t('scenario.gate.reference')}</Say>
              <Speaker onPress={() => onPlay(reference)} />
            </View>
            <Say localize={false} selectable lang={language} style={styles.prompt}>
              {reference}
            </Say>
            <Say style={nightStyles.faint}>{translation}</Say>
          </View>
          <Say style={nightStyles.eyebrow}>
            {t('scenario.gate.checklist', { done: run.ticked.length, total: checklist.length })}
          </Say>
          {checklist.map((item, i) => {
            const isOn = run.ticked.includes(i);
            return (
              <Tap
                key={item}
                role="checkbox"
                on={isOn}
                haptic="selection"
                onPress={() => onTick(i)}
                style={[
                  styles.item,
                  isOn
                    ? { borderColor: GOLD, backgroundColor: withAlpha(GOLD, 14) }
                    : { borderColor: 'rgba(255,255,255,0.14)' },
                ]}
              >
                <TickMark isOn={isOn} fill={GOLD} tick={NIGHT_BASE} ring={withAlpha(CREAM, 50)} />
                <Say style={{ flex: 1 }}>{item}</Say>
              </Tap>
            );
          })}
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  prompt: { fontSize: 18, lineHeight: 27, fontWeight: '800' },
  item: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 16,
    borderWidth: 1.5,
  },
});
