import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { ON_TINT } from '../../../lessons/kit/academyTints';
import { AcademyText, useAcademyContent } from '../../../ui/AcademyText';
import { BookOpen, Check, ChevronDown } from '../../../ui/icons';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StarterRouteUnit } from './route';

interface Props {
  open: boolean;
  onToggle(): void;
  status: StarterRouteUnit['status'];
  /** A character or two; a book when left out. */
  mark?: string;
  eyebrow: string;
  title: string;
  done: number;
  total: number;
  /** The rows, which are drawn only while it is open. */
  children(): ReactNode;
}

const markSize = (mark: string) => [17, 17, 14][[...mark].length] ?? 12;

/** One unit of the route; a tap on its head shows the lessons. */
export function StarterUnitCard(props: Props) {
  const { open, onToggle, status, mark, eyebrow, title, done, total } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const say = useAcademyContent();
  const isCurrent = status === 'current';
  const chip = {
    skipped: t('starter.unitChip.skipped'),
    done: t('starter.unitChip.done'),
    current: t('starter.unitChip.current', { done, total }),
    available: `${done}/${total}`,
  }[status];
  const isDone = status === 'done';
  return (
    <View style={[academyCard(colors), status === 'skipped' && { backgroundColor: colors.surfaceSoft }]}>
      <Tap
        label={[eyebrow, say(title), chip].join(' ')}
        expanded={open}
        onPress={onToggle}
        style={styles.head}
      >
        <View
          style={[
            styles.mark,
            {
              backgroundColor: isCurrent
                ? colors.olive
                : isDone
                  ? tint(colors.olive, '24')
                  : colors.accentSoft,
            },
          ]}
        >
          {isDone ? (
            <Check size={17} strokeWidth={2.8} color={colors.oliveInk} />
          ) : mark ? (
            <AcademyText
              localize={false}
              numberOfLines={1}
              adjustsFontSizeToFit
              style={{
                fontSize: markSize(mark),
                fontWeight: '800',
                color: isCurrent ? ON_TINT : colors.accentInk,
              }}
            >
              {mark}
            </AcademyText>
          ) : (
            <BookOpen size={17} strokeWidth={2.2} color={colors.blueInk} />
          )}
        </View>
        <View style={styles.texts}>
          <AcademyText style={[styles.eyebrow, { color: colors.ink3 }]}>{eyebrow}</AcademyText>
          <AcademyText style={[styles.title, { color: colors.ink }]}>{title}</AcademyText>
        </View>
        <View style={[styles.chip, { backgroundColor: isCurrent ? colors.olive : tint(colors.olive, '1a') }]}>
          <AcademyText style={[styles.chipText, { color: isCurrent ? ON_TINT : colors.oliveInk }]}>
            {chip}
          </AcademyText>
        </View>
        <View style={open && styles.up}>
          <ChevronDown size={17} color={colors.ink3} />
        </View>
      </Tap>
      {open && (
        <>
          <AcademyRouteHairline colors={colors} />
          {props.children()}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  mark: {
    width: 36,
    height: 36,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 2,
  },
  texts: { flex: 1, minWidth: 0 },
  eyebrow: { fontSize: 11, lineHeight: 15, fontWeight: '700' },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  chip: { borderRadius: 11, paddingHorizontal: 8, minHeight: 22, justifyContent: 'center' },
  chipText: { fontSize: 11, lineHeight: 15, fontWeight: '700' },
  up: { transform: [{ rotate: '180deg' }] },
});
