import { Image, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Check, Play } from '../../../ui/icons';
import { coloredShadow } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { PulseRing } from './PulseRing';
import { RailRow } from './RailRow';
import type { RouteRowProps } from './RouteCard';
import { lineNumber, type RouteLesson, type RouteStage } from './routeModel';
import { withAlpha } from './routePalette';
import { useHasSheet } from './sheetState';

interface Props extends RouteRowProps {
  lesson: RouteLesson;
  stage: RouteStage;
}

const HINTS = {
  done: 'scenario.route.lesson.done',
  current: 'scenario.route.lesson.current',
  open: 'scenario.route.lesson.open',
} as const;

export function LessonRow(props: Props) {
  const { lesson, stage, station, palette, row, rowRef, sheet } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const line = palette.line(station.index);
  const isOpen = useHasSheet(sheet, lesson.id);
  const isCurrent = lesson.state === 'current';
  const number = lineNumber(lesson.index);
  return (
    <RailRow ref={rowRef} row={row} palette={palette} dot={<LessonDot {...props} />}>
      <Tap
        haptic="selection"
        on={isOpen}
        hint={t(HINTS[lesson.state])}
        onPress={() => sheet.setState({ lessonId: lesson.id })}
        style={[styles.row, isOpen && { backgroundColor: withAlpha(line, 7) }]}
      >
        <View style={styles.texts}>
          <AcademyText numberOfLines={2} style={[styles.title, { color: colors.ink }]}>
            {lesson.title}
          </AcademyText>
          <AcademyText numberOfLines={1} style={[styles.meta, { color: colors.ink3 }]}>
            {lesson.meta ? `${number} · ${lesson.meta}` : number}
          </AcademyText>
        </View>
        {lesson.state === 'done' ? (
          <AcademyText style={[styles.done, { color: colors.olive }]}>
            {t('scenario.route.lesson.done')}
          </AcademyText>
        ) : (
          <AcademyText
            style={[
              styles.pill,
              isCurrent
                ? { color: '#FFFFFF', backgroundColor: line }
                : { color: line, backgroundColor: withAlpha(line, 10) },
            ]}
          >
            {t(isCurrent && stage.doneCount > 0 ? 'common.continue' : 'common.start')}
          </AcademyText>
        )}
      </Tap>
    </RailRow>
  );
}

function LessonDot({ lesson, station, palette, sheet, brandImage }: Props) {
  const isOpen = useHasSheet(sheet, lesson.id);
  const line = palette.line(station.index);
  if (lesson.state === 'current') {
    return (
      <View style={[styles.disc, { width: 48, height: 48 }]}>
        {!isOpen && <PulseRing color={line} radius={24} />}
        <View
          style={[
            styles.disc,
            disc(45),
            { backgroundColor: line, boxShadow: coloredShadow(line, 0.3, 4, 10) },
          ]}
        >
          <View style={[styles.disc, disc(40), { backgroundColor: palette.halo }]}>
            {brandImage ? (
              <Image source={brandImage} resizeMode="cover" style={disc(34)} />
            ) : (
              <Play size={18} color={line} fill={line} />
            )}
          </View>
        </View>
      </View>
    );
  }
  const isDone = lesson.state === 'done';
  return (
    <View style={[styles.disc, disc(isDone ? 26 : 24), { backgroundColor: palette.halo }]}>
      {isDone ? (
        <View style={[styles.disc, disc(20), { backgroundColor: line }]}>
          <Check size={13} strokeWidth={3} color="#FFFFFF" />
        </View>
      ) : (
        <View style={[disc(18), { borderWidth: 4, borderColor: line, backgroundColor: palette.tile }]} />
      )}
    </View>
  );
}

const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 8,
    marginHorizontal: -8,
    borderRadius: 14,
  },
  texts: { flex: 1, minWidth: 0 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '700' },
  meta: { fontSize: 12, lineHeight: 18 },
  done: { fontSize: 12, lineHeight: 18, fontWeight: '700' },
  pill: {
    fontSize: 12,
    lineHeight: 18,
    fontWeight: '800',
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 14,
    overflow: 'hidden',
  },
});
