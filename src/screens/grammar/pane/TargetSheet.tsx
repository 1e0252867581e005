import { ScrollView, StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheet } from '../../../ui/AppSheet';
import type { GrammarTargetCategory } from './paneCourse';
import { TargetChoice } from './TargetChoice';

interface Props {
  categories: readonly GrammarTargetCategory[];
  selected: string | null;
  open: boolean;
  onChoose(categoryId: string): void;
  onClose(): void;
}

export function TargetSheet({ categories, selected, open, onChoose, onClose }: Props) {
  const { t } = useUiLocale();
  return (
    <AppSheet
      open={open}
      onClose={onClose}
      heightPercent={58}
      title={t('grammar.pickTarget')}
      subtitle={t('grammar.pickTargetSub')}
      closeAccessibilityLabel={t('grammar.closeTarget')}
    >
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        {categories.map((category) => (
          <TargetChoice
            key={category.id}
            category={category}
            selected={category.id === selected}
            onPress={() => onChoose(category.id)}
          />
        ))}
      </ScrollView>
    </AppSheet>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 24, gap: 10 },
});
