import { useLearningLanguage } from '../../core/learningLanguage';
import { useLoadedKnowledge, wordsToKeepWhole } from '../../dictionary/knowledge/knowledgeAtHand';
import { useUiLocale } from '../../i18n/uiLocale';
import { isCantonese } from '../../lang/cantoneseText';
import { AcademyText, type AcademyTextProps } from '../../ui/AcademyText';
import { explainedParts } from './explainedParts';
import { useLookupScope } from './lookupContexts';
import { TappableLookupText } from './TappableLookupText';

interface Props extends Omit<AcademyTextProps, 'children'> {
  children: string;
  /** What the text is about, to find the sense of a word that is looked up. */
  about?: string;
}

/** A text in the learner's language. The words of the learning language in it can be pressed. */
export function ExplainedText({ children, about, style, ...props }: Props) {
  const language = useLearningLanguage();
  const { locale } = useUiLocale();
  const { parts, context } = explainedParts(children, language, locale);
  const { lookups = [], quotesMandarin = false } = useLookupScope() ?? {};
  useLoadedKnowledge();
  // A text on Cantonese quotes the Mandarin word as well.
  const isOffered = (quote: string) =>
    language !== 'yue' ||
    lookups.some(({ sourceToken }) => sourceToken === quote) ||
    (!quotesMandarin && isCantonese(quote, wordsToKeepWhole(language).words));
  return (
    <AcademyText style={style} {...props}>
      {parts.map(({ text, isForeign }, i) =>
        isForeign && isOffered(text) ? (
          <TappableLookupText
            // biome-ignore lint/suspicious/noArrayIndexKey: a piece has no identity beyond its place
            key={i}
            text={text}
            localize={false}
            inheritFont
            contextSentence={context}
            startsAt={parts.slice(0, i).reduce((length, part) => length + part.text.length, 0)}
            contextTranslation={about}
            style={style}
          />
        ) : (
          text
        ),
      )}
    </AcademyText>
  );
}
