import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import {
  ArrowRight,
  BadgeCheck,
  Flag,
  type Icon,
  Medal,
  MessageCircle,
  Play,
  Shuffle,
} from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { PulseRing } from './PulseRing';
import { RailRow } from './RailRow';
import type { RouteRowProps } from './RouteCard';
import { PrimaryButton } from './routeButtons';
import { lineNumber } from './routeModel';
import { BRONZE, CREAM, GOLD, NIGHT, NIGHT_CARD, withAlpha } from './routePalette';

/** The test at the end of a line, drawn as a night sky until it is passed. */
export function GateRow(props: RouteRowProps) {
  const { palette, row, rowRef } = props;
  return (
    <RailRow ref={rowRef} row={row} palette={palette} depth={38} dot={<GateDot {...props} />}>
      <GateCard {...props} />
    </RailRow>
  );
}

function GateCard(props: RouteRowProps) {
  const { station, model, palette, passPercent, variantCount, onOpenGate, onOpenLine } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { gate } = station;
  const isPassed = gate.state === 'done';
  const line = palette.line(station.index);
  const next = model.stations[station.index + 1];
  const look = isPassed
    ? {
        card: withAlpha(line, 7),
        mark: line,
        title: colors.ink,
        goal: colors.ink3,
        tile: palette.tile,
        rule: colors.ink2,
      }
    : {
        card: NIGHT_CARD,
        mark: GOLD,
        title: CREAM,
        goal: withAlpha(CREAM, 78),
        tile: withAlpha(CREAM, 10),
        rule: CREAM,
      };
  const rules: [Icon, string][] = [
    [Shuffle, t('scenario.route.rule.variants', { n: variantCount })],
    [MessageCircle, t('scenario.route.rule.production')],
    [BadgeCheck, t('scenario.line.rulePass', { pct: passPercent })],
  ];
  return (
    <View style={[styles.card, { backgroundColor: look.card }]}>
      <AcademyText style={[styles.eyebrow, { color: look.mark }]}>
        {t(isPassed ? 'scenario.line.gatePassed' : 'scenario.line.gateEyebrow')}
      </AcademyText>
      <AcademyText role="heading" style={[styles.title, { color: look.title }]}>
        {gate.title || t('scenario.route.gateEyebrow')}
      </AcademyText>
      {gate.goal !== '' && <AcademyText style={[styles.goal, { color: look.goal }]}>{gate.goal}</AcademyText>}
      {gate.hasContent &&
        rules.map(([Drawing, rule]) => (
          <View key={rule} style={styles.rule}>
            <View style={[styles.tile, { backgroundColor: look.tile }]}>
              <Drawing size={14} color={look.mark} />
            </View>
            <AcademyText style={[styles.goal, { color: look.rule }]}>{rule}</AcademyText>
          </View>
        ))}
      {!isPassed && gate.hasContent && (
        <PrimaryButton
          label={t('scenario.route.gate.start')}
          icon={Play}
          background={BRONZE}
          onPress={onOpenGate}
        />
      )}
      {isPassed && next && next.state !== 'planned' && (
        <PrimaryButton
          label={t('scenario.line.transferTo', { n: lineNumber(next.index), title: next.title })}
          icon={ArrowRight}
          background={line}
          onPress={() => onOpenLine(next.id)}
        />
      )}
      {isPassed && (!next || next.state === 'planned') && (
        <View style={[styles.allDone, { backgroundColor: line }]}>
          <BadgeCheck size={15} color="#FFFFFF" />
          <AcademyText style={styles.allDoneText}>{t('scenario.route.gate.allDone')}</AcademyText>
        </View>
      )}
      {isPassed && gate.hasContent && (
        <Tap haptic="selection" onPress={onOpenGate} style={styles.retry}>
          <AcademyText style={[styles.eyebrow, { color: line }]}>
            {t('scenario.route.gate.retry')}
          </AcademyText>
        </Tap>
      )}
    </View>
  );
}

function GateDot({ station, palette }: RouteRowProps) {
  const { colors } = useAppTheme();
  const isPassed = station.gate.state === 'done';
  const line = palette.line(station.index);
  return (
    <View style={[styles.disc, { width: 54, height: 54 }]}>
      {!isPassed && <PulseRing color={colors.amber} radius={27} />}
      <View style={[styles.disc, disc(51), { backgroundColor: isPassed ? line : colors.amber }]}>
        <View style={[styles.disc, disc(46), { backgroundColor: palette.halo }]}>
          <View style={[styles.disc, disc(40), { backgroundColor: isPassed ? line : NIGHT }]}>
            {isPassed ? <Medal size={20} color="#FFFFFF" /> : <Flag size={18} color={GOLD} fill={GOLD} />}
          </View>
        </View>
      </View>
    </View>
  );
}

const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  card: { marginTop: 12, padding: 16, borderRadius: 20, gap: 8 },
  eyebrow: { fontSize: 12, lineHeight: 18, fontWeight: '800' },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '800' },
  goal: { flexShrink: 1, fontSize: 13, lineHeight: 19 },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tile: { width: 26, height: 26, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  allDone: {
    minHeight: 44,
    borderRadius: 999,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  allDoneText: { color: '#FFFFFF', fontSize: 14, fontWeight: '800' },
  retry: { minHeight: 36, alignItems: 'center', justifyContent: 'center' },
});
