import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { AppSheet } from '../../../ui/AppSheet';
import { Button } from '../../../ui/Button';
import { useLastOpened } from '../../../ui/sheet/useLastOpened';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { QuickBrowse } from './useQuickBrowse';

/** A word with its whole meaning, and the way to all that is known about it. */
export function BrowseDetailSheet({ browse }: { browse: QuickBrowse }) {
  const { detail, showDetail, bookType } = browse;
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const navigation = useNavigation();
  const shown = useLastOpened(detail);
  const close = () => showDetail(undefined);
  const wordId = shown?.systemWordId;
  return (
    <AppSheet
      open={detail !== undefined}
      onClose={close}
      heightPercent={50}
      title={shown?.word}
      subtitle={shown?.reading === shown?.word ? undefined : shown?.reading}
      closeAccessibilityLabel={t('common.close')}
    >
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <AcademyText
          localize={bookType !== 'custom'}
          contentLocale={shown?.contentLocale}
          style={[styles.meaning, { color: colors.ink }]}
        >
          {shown?.translation || t('study.noGloss')}
        </AcademyText>
        {wordId && (
          <Button
            label={t('study.quick.details')}
            onPress={() => {
              close();
              navigation.navigate('WordDetail', { wordId });
            }}
          />
        )}
      </ScrollView>
    </AppSheet>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 28, gap: 18 },
  meaning: { fontSize: 21, lineHeight: 31, fontWeight: '800' },
});
