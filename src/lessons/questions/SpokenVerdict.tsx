import { Fragment, type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LiveView } from '../../ui/LiveView';

interface Props {
  /** Nothing or empty before the question is answered. */
  answer: string | number | null | undefined;
  /** The answer was only brought back, which may come after the question. */
  isRestored?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Nothing, as long as nothing is to be told. */
  children: ReactNode;
}

/**
 * What is told about an answer, read aloud when the answer is given. An answer that stood there before is not news: it was
 * heard on an earlier visit, or is only shown now.
 */
export function SpokenVerdict({ answer, isRestored = false, style, children }: Props) {
  const isTold = Boolean(children);
  const [last, setLast] = useState({ answer, isNews: false });
  if (last.answer !== answer) setLast({ answer, isNews: isTold });
  const isNews = last.isNews && !isRestored;
  // The same words about another answer are said again.
  const verdict = isTold && <Fragment key={answer}>{children}</Fragment>;
  return (
    <>
      <LiveView live="status" style={style}>
        {isNews && verdict}
      </LiveView>
      {!isNews && verdict && <View style={style}>{verdict}</View>}
    </>
  );
}
