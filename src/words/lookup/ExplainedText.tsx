import { useLearningLanguage } from '../../core/learningLanguage';
import { foreignParts } from '../../lang/foreignParts';
import { AcademyText, type AcademyTextProps } from '../../ui/AcademyText';
import { TappableLookupText } from './TappableLookupText';

interface Props extends Omit<AcademyTextProps, 'children'> {
  children: string;
  /** What the text is about, to find the sense of a word that is looked up. */
  about?: string;
}

/** A text in the learner's language. The words of the learning language in it can be pressed. */
export function ExplainedText({ children, about, style, ...props }: Props) {
  const language = useLearningLanguage();
  return (
    <AcademyText style={style} {...props}>
      {foreignParts(children, language).map(({ text, isForeign }, i) =>
        isForeign ? (
          <TappableLookupText
            // biome-ignore lint/suspicious/noArrayIndexKey: a piece has no identity beyond its place
            key={i}
            text={text}
            localize={false}
            inheritFont
            contextSentence={children}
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
