import { useLearningLanguage } from '../../core/learningLanguage';
import { Text, type TextProps } from '../../ui/Text';
import { useLookupScope } from '../../words/lookup/lookupContexts';
import { TappableLookupText } from '../../words/lookup/TappableLookupText';

interface Props {
  text: string;
  /** Helps the lookup to choose the sense that the word has here. */
  translation?: string;
  style?: TextProps['style'];
}

/** A line in the learning language. Where a lookup scope surrounds it, its words can be pressed. */
export function StarterTappableLine({ text, translation, style }: Props) {
  const scope = useLookupScope();
  const language = useLearningLanguage();
  if (!text) return null;
  return scope ? (
    <TappableLookupText
      text={text}
      localize={false}
      inheritFont
      contextSentence={text}
      contextTranslation={translation}
      style={style}
    />
  ) : (
    <Text lang={language} style={style}>
      {text}
    </Text>
  );
}
