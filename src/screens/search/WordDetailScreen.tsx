import { type RouteProp, useRoute } from '@react-navigation/native';
import type { StudyRoutes } from '../../core/routes';
import { Screen } from '../../ui/Screen';
import { WordDetailContent } from '../../words/WordDetailContent';

export function WordDetailScreen() {
  const { params } = useRoute<RouteProp<StudyRoutes, 'WordDetail'>>();
  return (
    <Screen scroll={false} contentStyle={{ paddingHorizontal: 0 }}>
      <WordDetailContent wordId={params.wordId} headerTitle={params.title ?? ''} />
    </Screen>
  );
}
