import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyToolTile } from '../../../lessons/kit/AcademyToolTile';
import type { Icon } from '../../../ui/icons';
import type { ThemeColors } from '../../../ui/theme/colors';

interface Props {
  icon: Icon;
  title: string;
  subtitle?: string;
  /** How much waits behind it. */
  badge?: number;
  color: string;
  colors: ThemeColors;
  onPress(): void;
}

/** A way to practice for the exam. */
export function ExamToolTile({ title, subtitle, badge = 0, ...props }: Props) {
  const { t } = useUiLocale();
  const label = [title, subtitle, badge > 0 && t('exam.pane.nItems', { n: badge })]
    .filter(Boolean)
    .join('，');
  return <AcademyToolTile {...props} {...{ title, subtitle, badge, label }} />;
}
