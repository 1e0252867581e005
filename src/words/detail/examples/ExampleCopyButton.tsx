import { useEffect, useState } from 'react';
import { haptics } from '../../../core/device/haptics';
import { useUiLocale } from '../../../i18n/uiLocale';
import { stripFurigana } from '../../../lang/japanese/furigana';
import { announce } from '../../../platform/announce';
import { copyText } from '../../../platform/clipboard';
import { Check, Copy } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { toast } from '../../../ui/toasts';
import { WordRoundButton } from '../WordRoundButton';

const SHOWN = 1200;

export function ExampleCopyButton({ sentence }: { sentence: string }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const [isCopied, setCopied] = useState(false);
  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setCopied(false), SHOWN);
    return () => clearTimeout(timer);
  }, [isCopied]);

  const text = stripFurigana(sentence).trim();
  if (!text) return null;
  async function copy(): Promise<void> {
    try {
      await copyText(text);
    } catch {
      toast.error(t('study.copyFailed'));
      return;
    }
    haptics.selection();
    setCopied(true);
    announce(t('study.copiedExampleA11y'));
  }
  const Mark = isCopied ? Check : Copy;
  return (
    <WordRoundButton label={t('study.copyExample')} onPress={() => void copy()}>
      <Mark color={colors.accentInk} size={15} strokeWidth={2.2} />
    </WordRoundButton>
  );
}
