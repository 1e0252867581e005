import { useUiLocale } from '../../../i18n/uiLocale';
import { SentenceSpeakButton } from '../../../lessons/kit/SentenceSpeakButton';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  text: string;
  lang: string;
  size?: number;
}

/** One of many speakers on a page, so a screen reader says what it speaks. */
export function AudioButton(props: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <SentenceSpeakButton
      {...props}
      color={colors.accentInk}
      label={t('adv.playNamed', { text: props.text })}
    />
  );
}
