import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { useUserId } from '../../../core/queries/useUserId';
import type { GameKind, StudyRoutes } from '../../../core/routes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { EmptyState } from '../../../ui/EmptyState';
import { laterPart } from '../../../ui/laterPart';
import { GameScaffold } from './GameScaffold';
import type { GameProps } from './gameProps';
import { useGameRounds } from './useGameRounds';
import { WordsLayout } from './WordsLayout';

/** The code of a game comes when it is opened. */
const GAMES: { [Kind in GameKind]?: ComponentType<GameProps> } = {
  eliminate: laterPart(async () => (await import('../eliminate/EliminateScreen')).EliminateScreen),
  'word-match': laterPart(async () => (await import('../match/WordMatchScreen')).WordMatchScreen),
  typing: laterPart(async () => (await import('../typing/TypingScreen')).TypingScreen),
  write: laterPart(async () => (await import('../write/WriteGameScreen')).WriteGameScreen),
  origami: laterPart(async () => (await import('../origami/OrigamiScreen')).OrigamiScreen),
};

/**
 * Finds the words for a game and then shows it. The key ends the words and results of one learner when another signs
 * in.
 */
export const GameScreen = () => <LearnersGame key={useUserId()} />;

function LearnersGame() {
  const { params } = useRoute<RouteProp<StudyRoutes, 'Game'>>();
  const { t } = useUiLocale();
  const { state, next, retry } = useGameRounds();
  const title = params.title ?? t('study.practiceWords');
  const Game = Object.hasOwn(GAMES, params.game) ? GAMES[params.game] : undefined;

  if (state.kind === 'checking') return <GameScaffold title={title} loading />;
  if (state.kind === 'failed')
    return <GameScaffold title={title} errorText={state.message} onRetry={retry} />;
  if (Game) return <Game key={state.round?.roundId} round={state.round} onNextWrongRound={next} />;
  return (
    <WordsLayout title={title}>
      <EmptyState title={t('study.comingSoon', { title })} body={t('study.comingSoonBody')} />
    </WordsLayout>
  );
}
