import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUiLocale } from '../../i18n/uiLocale';
import { AppSheet } from '../../ui/AppSheet';
import { hasWritingGuides } from '../guides/writingGuide';
import { WritingGuidePreview } from './WritingGuidePreview';

interface Props {
  open: boolean;
  text: string;
  language: string;
  onClose(): void;
}

/** For a word that cannot be demonstrated as a whole. */
export function WritingGuideSheet({ open, text, language, onClose }: Props) {
  const { t } = useUiLocale();
  const { bottom } = useSafeAreaInsets();
  return (
    <AppSheet
      open={open}
      title={t('study.strokeDemo')}
      subtitle={hasWritingGuides(language) ? t('study.strokeDemoSub') : undefined}
      closeAccessibilityLabel={t('study.closeStrokeSteps')}
      heightPercent={86}
      deferContent={false}
      onClose={onClose}
    >
      <View style={[styles.body, { paddingBottom: 16 + bottom }]}>
        <WritingGuidePreview text={text} language={language} />
      </View>
    </AppSheet>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, paddingHorizontal: 16, paddingTop: 4 },
});
