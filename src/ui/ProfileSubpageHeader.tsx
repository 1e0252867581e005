import type { ReactNode } from 'react';
import { SubpageHeader } from './SubpageHeader';

interface Props {
  title: string;
  subtitle?: string;
  /** A short text stands in a pill, a long one where the subtitle would. */
  meta?: string;
  right?: ReactNode;
  onBack?: () => void;
}

const isLong = (text: string) => /[ ·]/.test(text) || text.length > 8;

/** The header of the pages that the Profile tab leads to. */
export function ProfileSubpageHeader({ title, subtitle, meta, right, onBack }: Props) {
  const isBelow = !subtitle && meta !== undefined && isLong(meta);
  return (
    <SubpageHeader
      title={title}
      subtitle={isBelow ? meta : subtitle}
      meta={subtitle || isBelow ? undefined : meta}
      right={right}
      onBack={onBack}
      backVariant="solid"
      controlDiameter={38}
    />
  );
}
