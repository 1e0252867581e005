import { ActivityIndicator } from 'react-native';
import { StateFrame, StateNote } from './StateFrame';
import { useAppTheme } from './theme/useAppTheme';

export function Loading({ label }: { label?: string }) {
  const { colors } = useAppTheme();
  return (
    <StateFrame>
      <ActivityIndicator color={colors.blue} />
      {label ? <StateNote>{label}</StateNote> : null}
    </StateFrame>
  );
}
