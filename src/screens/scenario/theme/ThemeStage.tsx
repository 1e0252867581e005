import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { findBundledLesson } from '../../../courses/scenario/bundledLessons';
import { contentTypeTitle } from '../../../courses/scenario/catalog';
import type { PracticalLessonOutline, PracticalStage } from '../../../courses/scenario/records';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { ChevronRight, CircleCheck } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { practicalContentTypeIcon, practicalCourseThemeIcon } from './themeIcons';

interface Props {
  stage: PracticalStage;
  done: ReadonlySet<string>;
  /** The lesson to go on with. */
  nextId?: string;
  onOpen(lessonId: string): void;
}

function useSage() {
  const { isDark } = useAppTheme();
  return isDark
    ? { wash: '#8AA59C24', ink: '#A8C2B8', row: '#213936' }
    : { wash: '#70878024', ink: '#4E655E', row: '#E8EFED' };
}

/** A stage of a theme with its lessons. */
export function ThemeStage({ stage, done, nextId, onOpen }: Props) {
  const { colors, isDark } = useAppTheme();
  const { t } = useUiLocale();
  const sage = useSage();
  const { order: n, title, goal, lessons, difficulty } = stage;
  const count = lessons.filter(({ id }) => done.has(id)).length;
  const isDone = lessons.length > 0 && count === lessons.length;
  const Drawing = practicalCourseThemeIcon(stage.symbol);
  const about = [goal, `${count}/${lessons.length}`].filter(Boolean).join(' · ');
  return (
    <View style={[styles.card, { backgroundColor: colors.paper, borderColor: tint(colors.line, 'bf') }]}>
      <View
        accessible
        role="heading"
        aria-label={t('scenario.stageA11y', { n, title, done: count, total: lessons.length })}
        style={[styles.head, { backgroundColor: isDark ? 'rgba(255,255,255,0.07)' : 'rgba(0,0,0,0.04)' }]}
      >
        <View style={[styles.stageMark, { backgroundColor: isDone ? tint(colors.olive, '24') : sage.wash }]}>
          <Drawing size={15} color={isDone ? colors.olive : sage.ink} />
        </View>
        <View style={styles.texts}>
          <AcademyText numberOfLines={1} style={[styles.title, { color: colors.ink, fontWeight: '800' }]}>
            {t('scenario.stageTitle', { n, title })}
          </AcademyText>
          <AcademyText numberOfLines={1} style={[styles.meta, { color: colors.ink3 }]}>
            {about}
          </AcademyText>
        </View>
        <Num style={{ fontSize: 12, fontWeight: '700', color: colors.ink3 }}>{difficulty}</Num>
      </View>
      {lessons.map((lesson) => (
        <LessonLine
          key={lesson.id}
          lesson={lesson}
          isDone={done.has(lesson.id)}
          isNext={lesson.id === nextId}
          onPress={() => onOpen(lesson.id)}
        />
      ))}
    </View>
  );
}

interface LineProps {
  lesson: PracticalLessonOutline;
  isDone: boolean;
  isNext: boolean;
  onPress(): void;
}

function LessonLine({ lesson, isDone, isNext, onPress }: LineProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const sage = useSage();
  const { id, title, contentType, difficulty, scenario } = lesson;
  const isWritten = findBundledLesson(useLearningLanguage(), id) !== undefined;
  const Drawing = isDone ? CircleCheck : practicalContentTypeIcon(contentType);
  const wash = isDone ? tint(colors.green, '1f') : isNext ? sage.wash : colors.surfaceSoft;
  const ink = isDone ? colors.green : isNext ? sage.ink : colors.ink3;
  return (
    <>
      <View style={[styles.line, { backgroundColor: colors.line }]} />
      <Tap
        value={isDone ? t('scenario.completed') : undefined}
        onPress={onPress}
        style={[styles.row, isNext && { backgroundColor: sage.row }]}
      >
        <View style={[styles.mark, { backgroundColor: wash }]}>
          <Drawing size={16} color={ink} />
        </View>
        <View style={styles.texts}>
          <AcademyText
            numberOfLines={1}
            style={[styles.title, { color: colors.ink, fontWeight: isNext ? '900' : '700' }]}
          >
            {title}
          </AcademyText>
          <AcademyText numberOfLines={1} style={[styles.meta, { color: colors.ink3 }]}>
            {[contentTypeTitle(contentType, t), difficulty, scenario].filter(Boolean).join(' · ')}
            {!isWritten && t('scenario.outlineShort')}
          </AcademyText>
        </View>
        <ChevronRight size={16} color={colors.ink3} />
      </Tap>
    </>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 18, borderWidth: 0.6, marginBottom: 14, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  stageMark: { width: 28, height: 28, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 30, height: 30, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0 },
  title: { fontSize: 15, lineHeight: 22 },
  meta: { fontSize: 12, lineHeight: 18 },
  line: { height: 0.5, marginLeft: 48 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
});
