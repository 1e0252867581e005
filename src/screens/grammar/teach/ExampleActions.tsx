import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { speakSentence } from '../../../lessons/speech/speakStarter';
import { Volume2 } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExampleCopyButton } from '../../../words/detail/examples/ExampleCopyButton';

/** Copies a sentence, and speaks it. */
export function ExampleActions({ text, lang }: { text: string; lang: string }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      <ExampleCopyButton sentence={text} />
      <Tap
        label={t('common.playAudio')}
        onPress={() => speakSentence(text, lang)}
        style={[styles.button, { backgroundColor: colors.surfaceSoft }]}
      >
        <Volume2 size={16} strokeWidth={2.2} color={colors.accentInk} />
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  button: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
});
