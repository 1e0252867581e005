import { useIsOnline } from '../../core/queries/useIsOnline';
import { useUiLocale } from '../../i18n/uiLocale';
import { AcademyText } from '../../ui/AcademyText';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  /** The question is asked in writing instead; otherwise it is left out. */
  asksInWriting?: boolean;
}

/** Why nothing is heard, and whether it is worth another try. */
export function SilentNote({ asksInWriting = false }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const isOnline = useIsOnline();
  return (
    <AcademyText live="status" style={{ fontSize: 13, lineHeight: 19, color: colors.amberInk }}>
      {asksInWriting
        ? t(isOnline ? 'starter.readInstead' : 'starter.readInsteadOffline')
        : t(isOnline ? 'starter.noSound' : 'starter.noSoundOffline')}
    </AcademyText>
  );
}
