import { StyleSheet, View } from 'react-native';
import type { ScenarioGate } from '../../../courses/scenario/gates';
import { useUiLocale } from '../../../i18n/uiLocale';
import { BadgeCheck, Flag, type Icon, MessageCircle, Shuffle } from '../../../ui/icons';
import { GOLD } from '../route/routePalette';
import { nightStyles, Say } from './gatePieces';

interface Props {
  gate: ScenarioGate;
  /** 0 for a gate without a line. */
  stationNumber: number;
  percent: number;
  need: number;
  total: number;
}

export function GateIntro({ gate, stationNumber, percent, need, total }: Props) {
  const { t } = useUiLocale();
  const rules: [Icon, string][] = [
    [Shuffle, t('scenario.route.rule.variants', { n: gate.variants.length })],
    [MessageCircle, t('scenario.route.rule.production')],
    [BadgeCheck, t('scenario.route.rule.pass', { pct: percent })],
  ];
  return (
    <>
      <View style={styles.head}>
        <View aria-hidden style={styles.medal}>
          <Flag size={34} color={GOLD} fill={GOLD} />
        </View>
        <Say style={nightStyles.eyebrow}>
          {stationNumber > 0
            ? t('scenario.route.gate.stationEyebrow', { n: stationNumber })
            : t('scenario.route.gateEyebrow')}
        </Say>
        <Say role="heading" style={styles.title}>
          {gate.title}
        </Say>
        <Say style={[nightStyles.faint, { textAlign: 'center' }]}>{gate.goal}</Say>
      </View>
      <View style={styles.rules}>
        {rules.map(([Drawing, rule]) => (
          <View key={rule} style={styles.rule}>
            <Drawing size={13} color={GOLD} />
            <Say style={styles.small}>{rule}</Say>
          </View>
        ))}
      </View>
      <Say style={nightStyles.eyebrow}>{t('scenario.gate.variantsTitle')}</Say>
      {gate.variants.map(({ id, title, setup }, i) => (
        <View key={id} style={nightStyles.card}>
          <Say style={nightStyles.eyebrow}>{t('scenario.gate.variantTitle', { n: i + 1, title })}</Say>
          <Say style={nightStyles.faint}>{setup}</Say>
        </View>
      ))}
      <Say style={[nightStyles.faint, styles.small, { textAlign: 'center' }]}>
        {t('scenario.gate.introNote', { need, total })}
      </Say>
    </>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 6, paddingTop: 8 },
  medal: {
    width: 78,
    height: 78,
    borderRadius: 39,
    borderWidth: 2,
    borderColor: GOLD,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 6,
  },
  title: { fontSize: 25, lineHeight: 34, fontWeight: '900', textAlign: 'center' },
  rules: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  rule: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 11,
    paddingVertical: 6,
    borderRadius: 14,
    backgroundColor: 'rgba(255,255,255,0.1)',
  },
  small: { fontSize: 12, lineHeight: 18 },
});
