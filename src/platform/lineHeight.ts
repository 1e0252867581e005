import type { TextStyle } from 'react-native';

/** On a phone, text is as large as its page wants it. */
export const growingLine = (_style: TextStyle): TextStyle | undefined => undefined;
