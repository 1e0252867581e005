import { type ReactNode, useId } from 'react';
import { ClipPath, Defs, G, Path } from 'react-native-svg';

interface Props {
  outline: string;
  /** From the letter's square to that of the drawing. */
  transform: string;
  /** Ink that shows within the letter only. */
  children: ReactNode;
}

/** A brush is a little wider than the letter that it uncovers. */
export function LetterInk({ outline, transform, children }: Props) {
  // A unique name, because names count for all drawings of a page.
  const id = `letter${useId().replace(/\W/g, '')}`;
  return (
    <G transform={transform}>
      <Defs>
        <ClipPath id={id}>
          <Path d={outline} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id})`}>{children}</G>
    </G>
  );
}
