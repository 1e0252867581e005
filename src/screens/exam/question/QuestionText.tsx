import type { StyleProp, TextStyle } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { quotesWordsOf } from '../../../lang/scripts';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { TappableLookupText } from '../../../words/lookup/TappableLookupText';

interface Props {
  text: string;
  /** In the learning language, and in its letters. */
  isForeign?: boolean;
  style?: StyleProp<TextStyle>;
}

/** What a question says, as the server has sent it; its words can be looked up. */
export function QuestionText({ text, isForeign = false, style }: Props) {
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  const look = [{ color: colors.ink }, isForeign && { fontFamily: fonts.contentMedium }, style];
  if (!isForeign && !quotesWordsOf(language, text)) return <Text style={look}>{text}</Text>;
  return <TappableLookupText text={text} contextSentence={text} localize={false} inheritFont style={look} />;
}
