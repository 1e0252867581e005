import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useUserId } from '../../../core/queries/useUserId';
import type { ClassroomWord } from '../../../core/records/word';
import { WordRecorder } from '../../../writing/recorder/WordRecorder';

interface Props {
  word: ClassroomWord;
  /** In the interface language, as soon as it is known. */
  meaning?: string;
  tools(microphone: ReactNode): ReactNode;
}

/** The microphone under the pad of the learn stage. */
export function LearnRecorder({ word, meaning, tools }: Props) {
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
