import { View } from 'react-native';
import { useFocusIfLost } from '../../ui/useFocusIfLost';
import { ChoiceTile } from './ChoiceTile';

interface Props {
  question: string;
  options: readonly string[];
  answerIndex: number;
  picked?: number;
  gap: number;
  onPick(option: number): void;
}

/** The options of a question, one below the other. */
export function ChoiceTiles({ question, options, answerIndex, picked, gap, onPick }: Props) {
  const group = useFocusIfLost(picked);
  return (
    <View ref={group} role="radiogroup" aria-label={question} style={{ gap }}>
      {options.map((option, i) => (
        <ChoiceTile
          key={option}
          text={option}
          isAnswer={i === answerIndex}
          isPicked={i === picked}
          isOver={picked !== undefined}
          onPick={() => onPick(i)}
        />
      ))}
    </View>
  );
}
