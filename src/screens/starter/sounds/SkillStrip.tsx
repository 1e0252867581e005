import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ON_TINT, SAGE } from '../../../lessons/kit/academyTints';
import { AcademyText } from '../../../ui/AcademyText';
import { AudioLines, Check, Eye, type Icon, Mic, Pencil } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { SKILLS, type StageZeroRun, type StageZeroSkill } from './stageZeroRun';

const ICONS: Record<StageZeroSkill, Icon> = { read: Eye, listen: AudioLines, speak: Mic, write: Pencil };

interface Props {
  run: StageZeroRun;
  /** Whether nothing is left to learn. */
  isThrough: boolean;
  onSelect(skill: StageZeroSkill): void;
}

/** The four skills of an item; each can be turned to at any time. */
export function SkillStrip({ run, isThrough, onSelect }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View role="tablist" style={[styles.strip, { backgroundColor: colors.surfaceSoft }]}>
      {SKILLS.map((skill) => {
        const isActive = !isThrough && skill === run.skill;
        // Whoever hears, says or writes the item has seen it.
        const isDone = isThrough || run.marks.includes(skill) || (skill === 'read' && run.skill !== 'read');
        const name = t(`sz.skill.${skill}`);
        const color = isActive ? ON_TINT : isDone ? colors.greenInk : colors.ink3;
        const Mark = isDone && !isActive ? Check : ICONS[skill];
        return (
          <Tap
            key={skill}
            role="tab"
            on={isActive}
            label={isDone ? name + t('sz.skillDoneSuffix') : name}
            disabled={isThrough}
            onPress={() => onSelect(skill)}
            style={[
              styles.tab,
              isActive && { backgroundColor: SAGE },
              isDone && !isActive && { backgroundColor: colors.greenSoft },
            ]}
          >
            <Mark size={14} strokeWidth={2.5} color={color} />
            <AcademyText style={[styles.name, { color }]}>{name}</AcademyText>
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', padding: 4, gap: 4, borderRadius: 22 },
  tab: {
    flex: 1,
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    borderRadius: 18,
  },
  name: { fontSize: 13, lineHeight: 18, fontWeight: '800' },
});
