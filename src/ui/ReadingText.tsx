import { StyleSheet } from 'react-native';
import { languageByScript } from './languageMark';
import { Text, type TextProps } from './Text';

interface Props extends TextProps {
  /** Nothing is drawn for a word whose spelling tells enough. */
  children?: string;
  /** The same in Latin letters, for whoever cannot read kana yet. */
  latin?: string;
}

/** How a word sounds. The Latin letters stand last, so that a narrow place cuts them off first. */
export function ReadingText({ children, latin, ...text }: Props) {
  if (!children) return null;
  const { fontSize = 14, fontFamily } = StyleSheet.flatten(text.style) ?? {};
  return (
    <Text {...text} lang={text.lang ?? languageByScript(children)}>
      {children}
      {!!latin && latin !== children && (
        <Text style={{ fontSize: 0.9 * fontSize, fontFamily }}>{` ${latin}`}</Text>
      )}
    </Text>
  );
}
