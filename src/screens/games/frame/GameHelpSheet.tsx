import { ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheet } from '../../../ui/AppSheet';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetRowDivider } from '../../../ui/sheet/AppSheetRowDivider';
import { useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { GameHelpStep } from './gameRecords';

interface Props {
  open: boolean;
  onClose(): void;
  title: string;
  subtitle?: string;
  steps: GameHelpStep[];
}

export function GameHelpSheet({ open, onClose, title, subtitle, steps }: Props) {
  const { t } = useUiLocale();
  return (
    <AppSheet
      open={open}
      onClose={onClose}
      heightPercent={42}
      title={title}
      subtitle={subtitle}
      closeAccessibilityLabel={t('game.closeNamed', { title })}
    >
      <ScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
        <AppSheetCardGroup>
          {steps.map((step, i) => (
            <View key={step.id}>
              {i > 0 && <AppSheetRowDivider leading={54} />}
              <Step {...step} />
            </View>
          ))}
        </AppSheetCardGroup>
      </ScrollView>
    </AppSheet>
  );
}

function Step({ id, title, detail }: GameHelpStep) {
  const { colors } = useAppTheme();
  const { sageFill, sageInk } = useSheetColors();
  return (
    <View style={styles.step}>
      <View style={[styles.badge, { backgroundColor: sageFill }]}>
        <Text style={[styles.number, { color: sageInk }]}>{id}</Text>
      </View>
      <View style={styles.texts}>
        <Text style={[styles.title, { color: colors.ink }]}>{title}</Text>
        <Text style={[styles.detail, { color: colors.ink3 }]}>{detail}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 28 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 11 },
  badge: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 13, fontWeight: '800', fontVariant: ['tabular-nums'] },
  texts: { flex: 1, gap: 1 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
  detail: { fontSize: 12, lineHeight: 17 },
});
