import { StyleSheet } from 'react-native';
import { AcademyText } from '../../ui/AcademyText';
import { ChevronDown, ChevronUp } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  label: string;
  isOpen: boolean;
  onToggle(): void;
}

export function Disclosure({ label, isOpen, onToggle }: Props) {
  const { colors } = useAppTheme();
  const Mark = isOpen ? ChevronUp : ChevronDown;
  return (
    <Tap expanded={isOpen} onPress={onToggle} style={styles.row}>
      <AcademyText style={[styles.text, { color: colors.blueInk }]}>{label}</AcademyText>
      <Mark size={15} strokeWidth={2.5} color={colors.blueInk} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, alignSelf: 'flex-start' },
  text: { fontSize: 14, fontWeight: '700' },
});
