import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheet } from '../../../ui/AppSheet';
import { Check } from '../../../ui/icons';
import { LongList } from '../../../ui/LongList';
import { ReadingText } from '../../../ui/ReadingText';
import { AppSheetRowDivider } from '../../../ui/sheet/AppSheetRowDivider';
import { sheetPalette, useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { GameQueueItem } from './gameRecords';

interface Props {
  open: boolean;
  onClose(): void;
  title: string;
  subtitle?: string;
  items: GameQueueItem[];
}

const Divider = () => <AppSheetRowDivider />;

/** The words of the round and how far each of them is. */
export function GameQueueSheet({ open, onClose, title, subtitle, items }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const counts = { done: items.filter(({ status }) => status === 'done').length, total: items.length };
  return (
    <AppSheet
      open={open}
      onClose={onClose}
      heightPercent={48}
      title={title}
      subtitle={subtitle ? t('game.queueDoneWithSub', { ...counts, subtitle }) : t('game.queueDone', counts)}
      closeAccessibilityLabel={t('game.closeNamed', { title })}
    >
      <LongList
        data={items}
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.list}
        ItemSeparatorComponent={Divider}
        ListEmptyComponent={<Text style={[styles.empty, { color: colors.ink3 }]}>{t('game.noWords')}</Text>}
        renderItem={({ item, index }) => <QueueRow {...item} position={index + 1} />}
      />
    </AppSheet>
  );
}

const QueueRow = memo(function QueueRow({
  word,
  reading,
  latin,
  translation,
  status,
  position,
}: GameQueueItem & { position: number }) {
  const { colors, fonts } = useAppTheme();
  const { sageFill, nested } = useSheetColors();
  const isCurrent = status === 'current';
  const badge = { done: colors.greenSoft, current: sheetPalette.sage, pending: nested }[status];
  return (
    <View style={[styles.row, isCurrent && { backgroundColor: sageFill }]}>
      <View style={[styles.badge, { backgroundColor: badge }]}>
        {status === 'done' ? (
          <Check size={14} strokeWidth={2.6} color={colors.green} />
        ) : (
          <Text style={[styles.position, { color: isCurrent ? sheetPalette.cream : colors.ink3 }]}>
            {position}
          </Text>
        )}
      </View>
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text
            numberOfLines={1}
            lang={getLearningLanguage()}
            style={[styles.word, { color: colors.ink, fontFamily: fonts.content }]}
          >
            {word}
          </Text>
          <ReadingText latin={latin} numberOfLines={1} style={[styles.reading, { color: colors.ink3 }]}>
            {reading}
          </ReadingText>
        </View>
        {translation ? (
          <Text numberOfLines={2} style={[styles.translation, { color: colors.ink2 }]}>
            {translation}
          </Text>
        ) : null}
      </View>
      <StatusChip status={status} />
    </View>
  );
});

function StatusChip({ status }: Pick<GameQueueItem, 'status'>) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { sageInk } = useSheetColors();
  const look = {
    done: { text: t('common.done'), ink: colors.greenInk },
    current: { text: t('game.current'), ink: sageInk },
    pending: { text: t('game.statusPending'), ink: colors.ink3 },
  }[status];
  return <Text style={[styles.status, { color: look.ink }]}>{look.text}</Text>;
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 12, paddingBottom: 28 },
  empty: { paddingVertical: 28, fontSize: 13, textAlign: 'center' },
  row: {
    minHeight: 54,
    borderRadius: 12,
    paddingHorizontal: 10,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  badge: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  position: { fontSize: 12, fontWeight: '700', fontVariant: ['tabular-nums'] },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 7 },
  word: { flexShrink: 1, fontSize: 15, lineHeight: 21, fontWeight: '700' },
  reading: { flexShrink: 1, fontSize: 11.5, lineHeight: 16 },
  translation: { fontSize: 12, lineHeight: 17 },
  status: { fontSize: 11, fontWeight: '700' },
});
