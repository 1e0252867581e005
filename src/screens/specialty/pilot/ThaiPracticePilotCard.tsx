import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useMemberPage } from '../../../lessons/kit/useMemberPage';
import { BookOpen, ChevronRight } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Leads from the Academy to the practice package. */
export function ThaiPracticePilotCard() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { navigate } = useNavigation();
  const openForMembers = useMemberPage();
  const [title, summary] = [t('thaiPilot.cardTitle'), t('thaiPilot.cardSummary')];
  return (
    <Tap
      label={`${title}，${summary}`}
      onPress={() => openForMembers(() => navigate('ThaiPracticePilot'))}
      style={[academyCard(colors), styles.card]}
    >
      <BookOpen size={22} color={colors.accentInk} />
      <View style={styles.texts}>
        <Text style={[styles.title, { color: colors.ink }]}>{title}</Text>
        <Text style={[styles.summary, { color: colors.ink3 }]}>{summary}</Text>
      </View>
      <ChevronRight size={18} color={colors.ink3} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  summary: { fontSize: 12, lineHeight: 17 },
});
