import { Spinner } from './Spinner';
import { StateFrame, StateNote } from './StateFrame';
import { useAppTheme } from './theme/useAppTheme';

export function Loading({ label }: { label?: string }) {
  const { colors } = useAppTheme();
  return (
    <StateFrame>
      <Spinner silent={Boolean(label)} color={colors.blue} />
      {label ? <StateNote live="status">{label}</StateNote> : null}
    </StateFrame>
  );
}
