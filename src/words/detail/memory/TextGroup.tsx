import { StyleSheet } from 'react-native';
import { stripFurigana } from '../../../lang/japanese/furigana';
import { keepTogether } from '../../../ui/keepTogether';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KoreanItemCard } from '../pieces/KoreanItemCard';
import { MergedGroup } from '../pieces/MergedGroup';

/** A text of its own under its heading. */
export function TextGroup({ label, text }: { label?: string; text: string }) {
  const { colors } = useAppTheme();
  return (
    <MergedGroup label={label}>
      <KoreanItemCard>
        <Text style={[styles.text, { color: colors.ink2 }]}>{keepTogether(stripFurigana(text))}</Text>
      </KoreanItemCard>
    </MergedGroup>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 14, lineHeight: 23 } });
