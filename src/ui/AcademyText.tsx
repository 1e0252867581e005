import { Children, type ComponentProps, use } from 'react';
import type { UiLocale } from '../core/language';
import { useLearningLanguage } from '../core/learningLanguage';
import { learningContent } from '../i18n/learningContent';
import { isSourceChoice } from '../i18n/sourceChoice';
import { useUiLocale } from '../i18n/uiLocale';
import { createScreenContext } from './layers/createScreenContext';
import { Text } from './Text';

/** A page whose content was turned when it was loaded says into which language. */
export const ContentLocaleContext = createScreenContext<UiLocale | undefined>(undefined);

export interface AcademyTextProps extends ComponentProps<typeof Text> {
  /** False for what learners have written themselves. */
  localize?: boolean;
  /** An answer option: written in the learning language, it stays as it is. */
  choice?: boolean;
  /** The interface language in which the record already is, if not the page's. */
  contentLocale?: UiLocale;
}

/** The Chinese font draws ’ as wide as a character, which would tear “l’hôtel” and “I’m” apart. */
const keepTogether = (text: string) => text.replace(/([a-zà-öø-ÿœ])’/gi, "$1'");

/** A text of a course, in the interface language. */
export function AcademyText({
  localize = true,
  choice = false,
  contentLocale: ownLocale,
  accessibilityLabel,
  children,
  ...props
}: AcademyTextProps) {
  const { locale } = useUiLocale();
  const language = useLearningLanguage();
  const pageLocale = use(ContentLocaleContext);
  const contentLocale = ownLocale ?? pageLocale;
  const show = (text: string) =>
    !localize || (choice && isSourceChoice(text, language))
      ? text
      : learningContent(text, locale, language, contentLocale);

  const draw = (text: string) => (locale === 'en' ? show(text) : keepTogether(show(text)));

  return (
    <Text {...props} accessibilityLabel={accessibilityLabel && show(accessibilityLabel)}>
      {Children.map(children, (child) => (typeof child === 'string' ? draw(child) : child))}
    </Text>
  );
}

/** The same for texts that are joined, or handed to another component. */
export function useAcademyContent(): (text: string) => string {
  const { locale } = useUiLocale();
  const language = useLearningLanguage();
  const contentLocale = use(ContentLocaleContext);
  return (text) => learningContent(text, locale, language, contentLocale);
}
