import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { haptics } from '../../../core/device/haptics';
import { chromeT, useUiLocale } from '../../../i18n/uiLocale';
import { copyText } from '../../../platform/clipboard';
import { CircleCheck } from '../../../ui/icons';
import { LiveView } from '../../../ui/LiveView';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { toast } from '../../../ui/toasts';

const SHOWN_MS = 1500;

/** Copies a text and says so for a moment. */
export function useCopyToast() {
  const [copied, setCopied] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const copy = useCallback((text: string) => {
    function confirm(): void {
      haptics.selection();
      setCopied(text);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setCopied(''), SHOWN_MS);
    }
    copyText(text).then(confirm, () => toast.error(chromeT('study.copyFailed')));
  }, []);
  return { copy, copyToast: copied ? <CopyToast word={copied} /> : null };
}

function CopyToast({ word }: { word: string }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <LiveView live="status" style={styles.place}>
      <View style={[styles.pill, { backgroundColor: colors.paper }]}>
        <CircleCheck size={16} strokeWidth={2.3} color={colors.green} />
        <Text numberOfLines={1} style={[styles.text, { color: colors.ink }]}>
          {t('study.copied', { word })}
        </Text>
      </View>
    </LiveView>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 24,
    right: 24,
    bottom: 88,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  pill: {
    maxWidth: '100%',
    height: 40,
    borderRadius: 20,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    boxShadow: '0px 8px 28px rgba(29,26,21,0.16)',
  },
  text: { flexShrink: 1, fontSize: 13.5, lineHeight: 19, fontWeight: '600' },
});
