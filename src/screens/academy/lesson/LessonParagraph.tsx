import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** A text to be read, which a learner may copy. */
export function LessonParagraph({ children }: { children: string }) {
  const { colors } = useAppTheme();
  return (
    <AcademyText selectable style={{ fontSize: 15, lineHeight: 25, color: colors.ink2 }}>
      {children}
    </AcademyText>
  );
}
