import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { speakStarter } from '../../../lessons/speech/speakStarter';
import { copyText } from '../../../platform/clipboard';
import { Check, Copy, Volume2 } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { toast } from '../../../ui/toasts';

const CONFIRMED_MS = 1200;

/** Copies a sentence, and speaks it. */
export function ExampleActions({ text, lang }: { text: string; lang: string }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const [copies, setCopies] = useState(0);
  const [isConfirmed, setConfirmed] = useState(false);
  useEffect(() => {
    if (copies === 0) return;
    setConfirmed(true);
    const timer = setTimeout(() => setConfirmed(false), CONFIRMED_MS);
    return () => clearTimeout(timer);
  }, [copies]);
  const button = [styles.button, { backgroundColor: colors.surfaceSoft }];
  const Mark = isConfirmed ? Check : Copy;
  return (
    <View style={styles.row}>
      <Tap
        label={t('study.copyExample')}
        onPress={() =>
          copyText(text).then(
            () => setCopies((count) => count + 1),
            () => toast.error(t('study.copyFailed')),
          )
        }
        style={button}
      >
        <Mark size={15} strokeWidth={2.2} color={isConfirmed ? colors.olive : colors.ink2} />
      </Tap>
      <Tap label={t('common.playAudio')} onPress={() => speakStarter(text, lang)} style={button}>
        <Volume2 size={16} strokeWidth={2.2} color={colors.accentInk} />
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  button: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
});
