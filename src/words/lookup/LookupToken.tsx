import { useUiLocale } from '../../i18n/uiLocale';
import { pressableWord } from '../../platform/pressableWord';
import { Text, type TextProps } from '../../ui/Text';
import { useLookupScope } from './lookupContexts';

interface Props {
  token: string;
  /** What is shown, if not the word itself. */
  children?: string;
  contextSentence?: string;
  contextTranslation?: string;
  style?: TextProps['style'];
}

/** One word that can be looked up where a lookup scope surrounds it. */
export function LookupToken({ token, children = token, contextSentence, contextTranslation, style }: Props) {
  const scope = useLookupScope();
  const { t } = useUiLocale();
  if (!scope) return <Text style={style}>{children}</Text>;
  const present = () =>
    scope.present({ token, contextSentence: contextSentence || token, contextTranslation });
  return (
    <Text style={style} {...pressableWord(present)} accessibilityLabel={t('lookup.viewGloss', { token })}>
      {children}
    </Text>
  );
}
