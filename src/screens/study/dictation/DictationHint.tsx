import { GuideText } from '../../../writing/pad/GuideText';
import { guideGhostFontSize } from '../../../writing/recognition/handwritingText';

/** What is still to write, for whoever has asked to see it. */
export function DictationHint({ text, width, height }: { text: string; width: number; height: number }) {
  const fontSize = width > 0 ? Math.min(112, guideGhostFontSize(width, height, text)) : 64;
  return <GuideText text={text} fontSize={fontSize} letterSpacing={6} />;
}
