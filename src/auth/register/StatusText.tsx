import { Text } from '../../ui/Text';

interface Props {
  color: string;
  text: string;
}

export const StatusText = ({ color, text }: Props) => (
  <Text live="status" style={{ flexShrink: 1, fontSize: 11.5, lineHeight: 17, fontWeight: '700', color }}>
    {text}
  </Text>
);
