import { type ReactNode, useId } from 'react';
import { ClipPath, Defs, G, Path, type PathProps } from 'react-native-svg';
import { type ThaiInkStroke, thaiInkParts } from './thaiInk';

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

interface UncoveredProps extends PathProps {
  ink: ThaiInkStroke;
  /** Of the brush on its way, from 0 to 1. */
  progress: number;
}

/** The ink of a stroke as far as it is written. */
export const UncoveredInk = ({ ink, progress, ...paint }: UncoveredProps) =>
  thaiInkParts(ink, progress).map(({ path }, part) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a part grows with the stroke and keeps its place
    <Path key={part} d={path} {...paint} />
  ));
