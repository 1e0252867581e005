import { StyleSheet, View } from 'react-native';
import type { CourseLessonRef } from '../../../courses/starter/courseRecords';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { StampTile } from '../../../lessons/kit/StampTile';
import { AcademyText } from '../../../ui/AcademyText';
import { CircleCheck, type Icon, Lock, Play } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export type StageLessonStatus = 'locked' | 'done' | 'ready' | 'preparing';

const STATUS: Record<StageLessonStatus, { spoken: MessageKey; shown: MessageKey; icon: Icon }> = {
  locked: { spoken: 'starter.lockedPrev', shown: 'starter.lockedShort', icon: Lock },
  done: { spoken: 'starter.completed', shown: 'starter.completed', icon: CircleCheck },
  ready: { spoken: 'starter.canTry', shown: 'starter.readyShort', icon: Play },
  preparing: { spoken: 'starter.contentPreparing', shown: 'starter.preparingShort', icon: Lock },
};

interface Props {
  lesson: CourseLessonRef;
  status: StageLessonStatus;
  /** Whether there is a scene for the learner's goal. */
  isReady: boolean;
  onOpen(): void;
}

export function StageLessonRow({ lesson, status, isReady, onOpen }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { spoken, shown, icon: Mark } = STATUS[status];
  const ink = status === 'done' ? colors.greenInk : status === 'ready' ? colors.accentInk : colors.ink3;
  const canOpen = isReady && status !== 'locked';
  return (
    <Tap
      label={`${lesson.title}, ${t(spoken)}`}
      disabled={!canOpen}
      onPress={onOpen}
      style={[
        academyCard(colors),
        styles.row,
        status === 'done' && { borderColor: colors.green },
        !canOpen && { opacity: 0.6 },
      ]}
    >
      <StampTile
        size="sm"
        mark={lesson.isReview ? '★' : String(lesson.index)}
        bg={isReady ? colors.accentSoft : colors.surfaceSoft}
        color={isReady ? colors.accentInk : colors.inkFaint}
      />
      <View style={styles.texts}>
        <AcademyText style={[styles.title, { color: colors.ink }]}>{lesson.title}</AcademyText>
        <AcademyText style={[styles.text, { color: colors.ink3 }]}>
          {lesson.stage > 0 && lesson.pattern ? lesson.pattern : lesson.subtitle}
        </AcademyText>
      </View>
      <AcademyText style={[styles.status, { color: ink }]}>{t(shown)}</AcademyText>
      <Mark size={16} strokeWidth={2.3} color={ink} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 13,
    paddingVertical: 10,
  },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  text: { fontSize: 12, lineHeight: 17 },
  status: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
});
