import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Button } from '../../../ui/Button';
import { Check } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { StarterSubpage } from '../StarterSubpage';

interface Props {
  title: string;
  total: number;
  onClose(): void;
}

export function ReviewDone({ title, total, onClose }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <StarterSubpage title={title} meta={t('review.doneMeta', { total })}>
      <View style={styles.page}>
        <View style={[styles.badge, { backgroundColor: colors.green }]}>
          <Check size={30} strokeWidth={3} color={colors.onAccent} />
        </View>
        <Text role="heading" style={[styles.title, { color: colors.ink }]}>
          {t('review.roundComplete')}
        </Text>
        <Text style={[styles.body, { color: colors.ink2 }]}>{t('review.roundCompleteBody', { total })}</Text>
        <Button label={t('common.back')} onPress={onClose} />
      </View>
    </StarterSubpage>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 12, paddingTop: 90, paddingHorizontal: 20 },
  badge: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '800', textAlign: 'center' },
  body: { fontSize: 14, lineHeight: 22, textAlign: 'center', marginBottom: 8 },
});
