import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { glassCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import {
  type DrillInventory,
  type DrillSkill,
  drillPoolQuestionIds,
  drillSeconds,
  topikDrillSkillDetail,
  topikDrillSkillTitle,
} from '../rules/drills';

interface Props {
  skill: DrillSkill;
  inventory: DrillInventory;
  seen: string[];
  message?: string;
  onStart(count: number): void;
}

const WRITING_TASKS = 4;

/** One skill, how much of it was drilled, and the drills to choose from. */
export function SkillCard({ skill, inventory, seen, message, onStart }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const title = topikDrillSkillTitle(skill, t);
  const pool = drillPoolQuestionIds(inventory, skill);
  const done = seen.filter((id) => pool.has(id)).length;
  const drills =
    skill === 'writing'
      ? [
          {
            count: WRITING_TASKS,
            name: t('exam.drill.startWriting'),
            note: t('exam.drill.sourcePaperSet'),
          },
        ]
      : [10, 20].map((count) => ({
          count,
          name: t('exam.drill.practiceCount', { count }),
          note: t('exam.drill.aboutMinutes', { minutes: drillSeconds(skill, count) / 60 }),
        }));
  return (
    <View style={[glassCard(colors), styles.card]}>
      <View style={styles.head}>
        <AcademyText role="heading" aria-level={2} style={[styles.title, { color: colors.ink }]}>
          {title}
        </AcademyText>
        <AcademyText style={[styles.badge, { color: colors.accentInk, backgroundColor: colors.accentSoft }]}>
          {pool.size > 0 ? t('exam.drilled', { done, total: pool.size }) : t('exam.organizing')}
        </AcademyText>
      </View>
      <AcademyText style={[styles.small, { color: colors.ink3 }]}>
        {topikDrillSkillDetail(skill, t)}
      </AcademyText>
      {message && <AcademyText style={[styles.small, { color: colors.redInk }]}>{message}</AcademyText>}
      <View style={styles.drills}>
        {drills.map(({ count, name, note }) => (
          <Tap
            key={count}
            label={`${title}, ${name}`}
            disabled={pool.size === 0}
            onPress={() => onStart(count)}
            style={[
              styles.drill,
              { backgroundColor: colors.accentSoft },
              pool.size === 0 && { opacity: 0.5 },
            ]}
          >
            <AcademyText style={[styles.name, { color: colors.accentInk }]}>{name}</AcademyText>
            <AcademyText style={[styles.small, { color: colors.ink3 }]}>{note}</AcademyText>
          </Tap>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 7 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  title: { flex: 1, fontSize: 16, lineHeight: 23, fontWeight: '800' },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 11.5,
    lineHeight: 16,
    fontWeight: '700',
  },
  small: { fontSize: 12, lineHeight: 18 },
  drills: { flexDirection: 'row', gap: 9, paddingTop: 4 },
  drill: {
    flex: 1,
    alignItems: 'center',
    gap: 1,
    paddingVertical: 11,
    paddingHorizontal: 6,
    borderRadius: 14,
  },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '800', textAlign: 'center' },
});
