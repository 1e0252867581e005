import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/twoDigits';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { SAGE } from '../../../lessons/kit/academyTints';
import { LearningText } from '../../../lessons/kit/LearningText';
import { AcademyText } from '../../../ui/AcademyText';
import { Check, FastForward, type Icon, RotateCcw } from '../../../ui/icons';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StageZeroItem } from './stageZeroItems';

type Status = 'mastered' | 'skipped' | 'pending';

interface Props {
  item: StageZeroItem;
  number: number;
  status: Status;
  isCurrent: boolean;
  onLearn(): void;
  onSettle(as: 'mastered' | 'skipped'): void;
  onRelearn(): void;
}

const FITS_BADGE = /^\S{1,3}$/u;

export function ChapterRow({ item, number, status, isCurrent, onLearn, onSettle, onRelearn }: Props) {
  const { front, reading, meaning } = item;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const tone = {
    mastered: { ink: colors.greenInk, soft: colors.greenSoft },
    skipped: { ink: colors.amberInk, soft: colors.amberSoft },
    pending: { ink: colors.ink3, soft: tint(colors.ink, '0f') },
  }[status];
  const { ink, soft } = isCurrent ? { ink: colors.blueInk, soft: colors.blueSoft } : tone;
  const inBadge = FITS_BADGE.test(front);
  const chip = (key: MessageKey, Sign: Icon, color: string, onPress: () => void) => (
    <Tap
      label={`${t(key)} ${front}`}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: tint(color, '1f') }]}
    >
      <Sign size={14} strokeWidth={2.4} color={color} />
      <AcademyText style={[styles.chipText, { color: colors.ink2 }]}>{t(key)}</AcademyText>
    </Tap>
  );
  const go = isCurrent ? 'sz.legendLearning' : status === 'pending' ? 'sz.goLearn' : 'sz.x.redo';
  return (
    <View style={[academyCard(colors), styles.card]}>
      <View style={styles.row}>
        <Tap
          label={[front, t(isCurrent ? 'sz.current' : `sz.${status}`), meaning].join(', ')}
          current={isCurrent}
          onPress={onLearn}
          style={[styles.row, styles.main]}
        >
          <View style={[styles.badge, { backgroundColor: soft }]}>
            <LearningText numberOfLines={1} adjustsFontSizeToFit style={[styles.front, { color: ink }]}>
              {inBadge ? front : twoDigits(number)}
            </LearningText>
          </View>
          <View style={styles.fill}>
            <View style={styles.names}>
              {!inBadge && <LearningText style={styles.word}>{front}</LearningText>}
              {reading && (
                <AcademyText localize={false} style={[styles.reading, { color: colors.oliveInk }]}>
                  {reading}
                </AcademyText>
              )}
              <AcademyText style={[styles.status, { color: ink, backgroundColor: soft }]}>
                {t(isCurrent ? 'sz.current' : `sz.${status}`)}
              </AcademyText>
            </View>
            <AcademyText numberOfLines={1} style={[styles.meaning, { color: colors.ink2 }]}>
              {meaning}
            </AcademyText>
          </View>
        </Tap>
        <Tap
          label={`${t(go)} ${front}`}
          onPress={onLearn}
          style={[styles.chip, { backgroundColor: tint(SAGE, '33') }]}
        >
          <AcademyText style={[styles.chipText, { color: colors.ink }]}>{t(go)}</AcademyText>
        </Tap>
      </View>
      <View style={styles.chips}>
        {status === 'pending' ? (
          <>
            {chip('sz.master', Check, SAGE, () => onSettle('mastered'))}
            {chip('common.skip', FastForward, colors.amber, () => onSettle('skipped'))}
          </>
        ) : (
          chip('sz.relearn', RotateCcw, colors.blue, onRelearn)
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  main: { flex: 1, minWidth: 0 },
  badge: {
    width: 48,
    height: 48,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 4,
  },
  front: { fontSize: 20, lineHeight: 27, fontWeight: '800' },
  fill: { flex: 1, minWidth: 0, gap: 1 },
  names: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  word: { fontSize: 17, lineHeight: 24, fontWeight: '800' },
  meaning: { fontSize: 13, lineHeight: 19 },
  reading: { fontSize: 12, lineHeight: 17 },
  status: {
    fontSize: 11,
    lineHeight: 20,
    fontWeight: '700',
    borderRadius: 10,
    paddingHorizontal: 8,
    overflow: 'hidden',
  },
  chips: { flexDirection: 'row', gap: 8, paddingLeft: 60 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
  },
  chipText: { fontSize: 13, lineHeight: 18, fontWeight: '700' },
});
