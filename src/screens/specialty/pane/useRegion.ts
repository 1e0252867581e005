import { useCantoneseChoice } from '../../../auth/session/useCantoneseChoice';
import { useUiLocale } from '../../../i18n/uiLocale';
import type { AcademyCourseSegment } from '../../../lessons/kit/course/courseRecords';

const DIALECTS = ['hk', 'gz'] as const;

/** Says everything as in Hong Kong, or as in Guangzhou. */
export function useRegion(): AcademyCourseSegment {
  const { t } = useUiLocale();
  const { preference, choose } = useCantoneseChoice();
  return {
    label: t('academy.course.regionLabel'),
    options: [t('academy.course.regionHK'), t('academy.course.regionGZ')],
    selected: DIALECTS.indexOf(preference.dialect),
    onSelect: (place) => choose({ dialect: DIALECTS[place] ?? 'hk' }),
  };
}
