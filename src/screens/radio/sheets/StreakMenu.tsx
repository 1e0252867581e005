import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { storage } from '../../../core/storage/storage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Flame } from '../../../ui/icons';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetSectionHeader } from '../../../ui/sheet/AppSheetSectionHeader';
import { AppSheetSegment } from '../../../ui/sheet/AppSheetSegment';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { alpha, CREAM, GOLD } from '../device/palette';
import { CHECK_IN_MINUTES, DEFAULT_GOAL, WEEKLY_GOALS } from '../rules/listeningStats';
import { useRadio } from '../state/radioStore';
import { useListeningStats } from './useListeningStats';
import { WeekBars } from './WeekBars';

const SIDE = 68;
const RADIUS = 30;
const ROUND = 2 * Math.PI * RADIUS;

function useWeeklyGoal(): [number, (minutes: number) => void] {
  const key = `${useRadio(({ loadedScope }) => loadedScope)}:goal`;
  const [, drawAnew] = useState(0);
  const stored = Number(storage.getItem(key));
  const goal = WEEKLY_GOALS.find((minutes) => minutes === stored) ?? DEFAULT_GOAL;
  return [
    goal,
    (minutes) => {
      storage.setItem(key, String(minutes));
      drawAnew(minutes);
    },
  ];
}

/** Today, the streak and the week, all from the same seconds. */
export function StreakMenu() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { today, streak, total, week } = useListeningStats();
  const [goal, setGoal] = useWeeklyGoal();
  const isDone = today >= CHECK_IN_MINUTES;
  const left = CHECK_IN_MINUTES - today;
  const ink = { color: colors.ink };
  return (
    <>
      <AppSheetCardGroup style={styles.today}>
        <DayRing share={Math.min(1, today / CHECK_IN_MINUTES)} />
        <View style={{ flex: 1, gap: 2 }}>
          <Text style={[styles.figure, ink]}>
            {streak}
            <Text style={[styles.unit, ink]}> {t('radio.streakDays')}</Text>
          </Text>
          <Text style={[styles.note, { color: colors.ink2 }]}>
            {isDone
              ? t('radio.todayDone', { count: today })
              : t('radio.todayRemaining', { count: today, remaining: left })}
          </Text>
        </View>
      </AppSheetCardGroup>
      <AppSheetSectionHeader
        title={t('radio.thisWeek')}
        meta={total >= goal ? t('radio.goalDone') : t('radio.goalRemaining', { count: goal - total })}
      />
      <AppSheetCardGroup style={{ padding: 14, gap: 10 }}>
        <Text style={[styles.figure, ink]}>
          {total}
          <Text style={[styles.unit, { color: colors.ink3 }]}> / {t('radio.minutes', { count: goal })}</Text>
        </Text>
        <WeekBars week={week} />
      </AppSheetCardGroup>
      <AppSheetCardGroup>
        <AppSheetSegment
          title={t('radio.weeklyGoal')}
          options={WEEKLY_GOALS.map((count) => ({ value: count, label: t('radio.minutes', { count }) }))}
          value={goal}
          onChange={setGoal}
        />
      </AppSheetCardGroup>
      <Text style={[styles.note, { color: colors.ink3 }]}>{t('radio.statsHint')}</Text>
    </>
  );
}

function DayRing({ share }: { share: number }) {
  const circle = { cx: SIDE / 2, cy: SIDE / 2, r: RADIUS, strokeWidth: 7, fill: 'none' };
  return (
    <View aria-hidden style={styles.ring}>
      <Svg width={SIDE} height={SIDE} style={StyleSheet.absoluteFill}>
        <Circle {...circle} stroke={alpha(GOLD, 0.18)} />
        {share > 0 && (
          <Circle
            {...circle}
            stroke={GOLD}
            strokeLinecap="round"
            strokeDasharray={`${ROUND * share} ${ROUND}`}
            transform={`rotate(-90 ${SIDE / 2} ${SIDE / 2})`}
          />
        )}
      </Svg>
      <Flame color={GOLD} size={22} fill={share >= 1 ? GOLD : CREAM} />
    </View>
  );
}

const styles = StyleSheet.create({
  today: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 14 },
  ring: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  figure: { fontFamily: fonts.latinBold, fontSize: 30, lineHeight: 38 },
  unit: { fontFamily: fonts.uiBold, fontSize: 13, lineHeight: 18 },
  note: { fontSize: 12.5, lineHeight: 18 },
});
