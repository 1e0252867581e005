import { useIsOnline } from '../../core/queries/useIsOnline';
import { useUiLocale } from '../../i18n/uiLocale';
import { AcademyText } from '../../ui/AcademyText';
import { useAppTheme } from '../../ui/theme/useAppTheme';

/** Why a question for the ear is not asked, and whether it is worth another try. */
export function SilentNote() {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const isOnline = useIsOnline();
  return (
    <AcademyText live="status" style={{ fontSize: 13, lineHeight: 19, color: colors.amberInk }}>
      {t(isOnline ? 'starter.noSound' : 'starter.noSoundOffline')}
    </AcademyText>
  );
}
