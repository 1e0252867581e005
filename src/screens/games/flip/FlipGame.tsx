import { useNavigation } from '@react-navigation/native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useIsSideways } from '../../../ui/FullPage';
import { BookOpen, Eye, RotateCcw, Shuffle, Volume2 } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GameScaffold } from '../frame/GameScaffold';
import { FlipDeck } from './FlipDeck';
import type { FlipCards } from './flipCards';
import { arrangementMenu } from './flipMenu';
import { flipFilterTitleKey, flipOrderTitleKey } from './flipPreferences';
import { useAutoPlay } from './useAutoPlay';
import type { FlipChoice } from './useFlipChoice';
import { useFlipPosition } from './useFlipPosition';

interface Props {
  cards: FlipCards;
  choice: FlipChoice;
  bookName: string;
  /** For a round of missed words, whose cards cannot be chosen or arranged. */
  isFixed?: boolean;
}

const LEAST_SIDEWAYS = 360;

/** The cards in the frame of the games. */
export function FlipGame({ cards, choice, bookName, isFixed = false }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const navigation = useNavigation();
  const autoPlay = useAutoPlay();
  const position = useFlipPosition(cards);
  const { words, total, isLoading } = cards;
  const { now, choose } = choice;
  const { index } = position;
  const wordId = words[index]?.detailWordId;
  const isEmpty = words.length === 0;
  // On its side the screen may be lower, because the buttons then stand beside the card.
  const least = useIsSideways() ? LEAST_SIDEWAYS : undefined;
  const isFiltered = !isFixed && now.filter !== 'all';
  const title = t('study.flipWords');
  const hint = t('study.browse.hint');
  const arrangement = isFixed ? [] : [t(flipFilterTitleKey(now.filter)), t(flipOrderTitleKey(now.order))];

  return (
    <GameScaffold
      title={title}
      subtitle={[bookName, ...arrangement].join(' · ')}
      closeLabel={t('words.exitFlip')}
      loading={isLoading}
      errorText={isEmpty && cards.error ? cards.error.message || t('common.loadFailed') : undefined}
      onRetry={cards.retry}
      empty={isEmpty}
      least={least}
      emptyTitle={t(isFiltered ? 'study.quick.empty' : 'words.noFlipWords')}
      emptyBody={t(isFiltered ? 'practice.flip.emptyFilterHint' : 'words.flipEmptyBody')}
      helpTitle={title}
      helpSubtitle={hint}
      helpSteps={[{ id: 1, title, detail: hint }]}
      metrics={
        isEmpty
          ? undefined
          : [
              {
                value: `${index + 1}/${total}`,
                label: t('study.browse.position'),
                icon: BookOpen,
                tint: colors.accentInk,
              },
            ]
      }
      moreMenu={[
        ...(isFixed ? [] : arrangementMenu(t, now, choose)),
        { label: t('study.autoPlay'), icon: Volume2, checked: autoPlay.isOn, onPress: autoPlay.toggle },
        {
          label: t('practice.flip.revealOnOpen'),
          icon: Eye,
          checked: now.revealOnOpen,
          onPress: () => choose({ revealOnOpen: !now.revealOnOpen }),
        },
        {
          label: t('practice.flip.jumpRandom'),
          icon: Shuffle,
          disabled: total === 0,
          onPress: () => void position.jump(),
        },
        { label: t('game.restart'), icon: RotateCcw, disabled: isEmpty, onPress: position.restart },
      ]}
    >
      <FlipDeck
        words={words}
        index={index}
        total={total}
        loadingNext={cards.isLoadingMore}
        detailsAvailable={!!wordId}
        autoPlayAudio={autoPlay.isOn}
        revealOnOpen={now.revealOnOpen}
        onPrevious={position.previous}
        onNext={() => void position.next()}
        onDetail={() => wordId && navigation.navigate('WordDetail', { wordId })}
      />
    </GameScaffold>
  );
}
