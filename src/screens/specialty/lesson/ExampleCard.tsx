import { isSoundSystemKind, type SpecialtyKind } from '../../../courses/specialty/kinds';
import type { SpecialtyExample } from '../../../courses/specialty/lesson';
import { SoundExample } from './SoundExample';
import type { Accent } from './SpecialtyRunner';
import { UsageExample } from './UsageExample';

interface Props {
  kind: SpecialtyKind;
  example: SpecialtyExample;
  /** Counted from 1. */
  index: number;
  accent: Accent;
  onPlay(text: string): void;
}

export const ExampleCard = ({ kind, index, ...props }: Props) =>
  isSoundSystemKind(kind) ? (
    <SoundExample {...props} number={index} isRiddle={kind === 'soundChange'} />
  ) : (
    <UsageExample {...props} number={index} />
  );
