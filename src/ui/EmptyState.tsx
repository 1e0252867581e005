import { View } from 'react-native';
import { Button } from './Button';
import type { Icon } from './icons';
import { StateAction, StateFrame, StateWords } from './StateFrame';
import { useAppTheme } from './theme/useAppTheme';

export interface EmptyStateProps {
  title: string;
  body?: string;
  icon?: Icon;
  actionLabel?: string;
  onAction?: () => void;
}

export function EmptyState({ title, body, icon: Drawing, actionLabel, onAction }: EmptyStateProps) {
  const { colors } = useAppTheme();
  return (
    <StateFrame>
      {Drawing && (
        <View aria-hidden style={{ marginBottom: 4 }}>
          <Drawing color={colors.ink3} size={34} strokeWidth={1.7} />
        </View>
      )}
      <StateWords title={title} note={body} />
      {actionLabel && onAction && (
        <StateAction>
          <Button label={actionLabel} onPress={onAction} />
        </StateAction>
      )}
    </StateFrame>
  );
}
