import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useUserId } from '../../../core/queries/useUserId';
import type { ClassroomWord } from '../../../core/records/word';
import { WordRecorder } from '../../../writing/recorder/WordRecorder';
import { useWordMeaning } from '../meta/useWordTexts';

interface Props {
  word: ClassroomWord;
  tools(microphone: ReactNode): ReactNode;
}

/** The microphone under the pad of the learn stage. */
export function LearnRecorder({ word, tools }: Props) {
  const { meaning } = useWordMeaning(word);
  const navigation = useNavigation();
  const { id, reading = '', translation = '' } = word;
  return (
    <WordRecorder
      // A take belongs to whoever has made it.
      key={useUserId()}
      word={{ wordId: id, word: word.word, reading, meaning: meaning ?? translation }}
      tools={tools}
      onWall={() => navigation.navigate('RecordingWall')}
    />
  );
}
