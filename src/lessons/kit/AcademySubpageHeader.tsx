import { useAcademyContent } from '../../ui/AcademyText';
import { SubpageHeader, type SubpageHeaderProps } from '../../ui/SubpageHeader';

/** The header of pushed academy pages; course texts in it follow the interface language. */
export function AcademySubpageHeader({ title = '', subtitle, meta, ...props }: Partial<SubpageHeaderProps>) {
  const say = useAcademyContent();
  return (
    <SubpageHeader
      {...props}
      title={say(title)}
      subtitle={subtitle && say(subtitle)}
      meta={meta && say(meta)}
    />
  );
}
