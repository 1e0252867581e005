import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { useLocalDay } from '../../../core/time/useLocalDay';
import { type ExamTarget, isCalendarDay } from '../../../courses/examTargets';
import { useUiLocale } from '../../../i18n/uiLocale';
import { fontStack } from '../../../platform/fonts';
import { CalendarDays, Info } from '../../../ui/icons';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetFooter } from '../../../ui/sheet/AppSheetFooter';
import { AppSheetRadioRow } from '../../../ui/sheet/AppSheetRadioRow';
import { AppSheetRowDivider } from '../../../ui/sheet/AppSheetRowDivider';
import { AppSheetSectionHeader } from '../../../ui/sheet/AppSheetSectionHeader';
import { AppSheetTip } from '../../../ui/sheet/AppSheetTip';
import { useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Text } from '../../../ui/Text';
import { TypingSheet } from '../../../ui/TypingSheet';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useExamDate, useExamTarget } from '../useExamTarget';
import { TARGET_ICONS } from './targetIcons';

/** Chooses the exam to prepare for, and its day. */
export function ExamSettingsSheet({ open, onClose }: { open: boolean; onClose(): void }) {
  const { t } = useUiLocale();
  const { target, options, targetLanguage, setTarget } = useExamTarget();
  const isEnglish = targetLanguage === 'en';
  const title = t(isEnglish ? 'exam.pickTarget' : 'exam.pickLevel');
  return (
    <TypingSheet
      open={open}
      onClose={onClose}
      heightPercent={68}
      title={t('exam.settings')}
      subtitle={t(isEnglish ? 'exam.enPickHint' : 'exam.levelHint')}
      closeAccessibilityLabel={t('common.close')}
    >
      {target ? (
        <Settings title={title} {...{ target, options, setTarget }} />
      ) : (
        <View style={styles.body}>
          <AppSheetSectionHeader title={title} />
          <AppSheetTip icon={Info} text={t('exam.noTargets')} />
        </View>
      )}
    </TypingSheet>
  );
}

interface SettingsProps {
  title: string;
  target: ExamTarget;
  options: ExamTarget[];
  setTarget(id: string): void;
}

function Settings({ title, target, options, setTarget }: SettingsProps) {
  const { colors } = useAppTheme();
  const { sageFill, sageInk } = useSheetColors();
  const { t } = useUiLocale();
  const today = useLocalDay();
  const { examDate, isCustom, setExamDate } = useExamDate(target);
  const [typed, setTyped] = useState({ for: examDate, text: examDate ?? '' });
  // When the exam's day changes, it replaces the typed one.
  if (typed.for !== examDate) setTyped({ for: examDate, text: examDate ?? '' });
  const day = typed.text.trim();
  const isUsable = isCalendarDay(day) && day >= today;
  const [, month, dayOfMonth] = (examDate ?? '').split('-').map(Number);
  const meta = examDate
    ? t('exam.dateLabel', { month, day: dayOfMonth }) + (isCustom ? '' : t('exam.autoDate'))
    : t('exam.setDateHint');

  return (
    <View style={styles.fill}>
      <ScrollView style={styles.fill} contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
        <AppSheetSectionHeader title={title} />
        <AppSheetCardGroup choiceOf={title}>
          {options.map((option, i) => {
            const Mark = TARGET_ICONS[option.icon];
            return (
              <View key={option.id}>
                {i > 0 && <AppSheetRowDivider />}
                <AppSheetRadioRow
                  title={option.title}
                  subtitle={option.description}
                  selected={option.id === target.id}
                  onPress={() => option.id !== target.id && setTarget(option.id)}
                  icon={
                    <View style={[styles.mark, { backgroundColor: sageFill }]}>
                      <Mark size={15} strokeWidth={2.2} color={sageInk} />
                    </View>
                  }
                />
              </View>
            );
          })}
        </AppSheetCardGroup>
        <AppSheetSectionHeader title={t('exam.setDate')} meta={meta} />
        <AppSheetCardGroup style={styles.dateRow}>
          <CalendarDays size={17} strokeWidth={2.1} color={sageInk} />
          <Text style={[styles.dateLabel, { color: colors.ink }]}>{t('exam.customDateRow')}</Text>
          <DayInput
            label={t('exam.customDateRow')}
            value={typed.text}
            onChange={(text) => setTyped({ for: examDate, text })}
          />
        </AppSheetCardGroup>
        <AppSheetTip
          icon={Info}
          text={t(target.examFamily === 'jlpt' ? 'exam.jlptAutoHint' : 'exam.customDateHint')}
        />
      </ScrollView>
      <AppSheetFooter
        title={t('exam.useDate')}
        enabled={isUsable}
        onPress={() => setExamDate(day)}
        secondaryTitle={isCustom ? t('exam.restoreAuto') : undefined}
        onSecondary={() => setExamDate(null)}
      />
    </View>
  );
}

function DayInput({
  label,
  value,
  onChange,
}: {
  label: string;
  value: string;
  onChange(text: string): void;
}) {
  const { colors, fonts } = useAppTheme();
  const { nested, line, sageInk } = useSheetColors();
  const [isFocused, setFocused] = useState(false);
  return (
    <TextInput
      accessibilityLabel={label}
      placeholder="YYYY-MM-DD"
      placeholderTextColor={colors.inkFaint}
      value={value}
      onChangeText={onChange}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      autoCapitalize="none"
      autoCorrect={false}
      allowFontScaling={false}
      keyboardType="numbers-and-punctuation"
      style={[
        styles.input,
        {
          color: colors.ink,
          backgroundColor: nested,
          borderColor: isFocused ? sageInk : line,
          fontFamily: fontStack(fonts.grotesk),
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  body: { paddingHorizontal: 18, paddingBottom: 20, gap: 10 },
  mark: { width: 32, height: 32, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  dateRow: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  dateLabel: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  input: {
    width: 132,
    height: 40,
    borderWidth: 1,
    borderRadius: 12,
    textAlign: 'center',
    fontSize: 14,
    fontVariant: ['tabular-nums'],
  },
});
