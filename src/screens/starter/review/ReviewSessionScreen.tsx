import { useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useGuestLogin } from '../../../auth/guestLogin';
import { useCantoneseContentPreference } from '../../../core/cantonesePreference';
import { builtInContent } from '../../../core/queries/freshness';
import type { AcademyRoutes } from '../../../core/routes';
import { loadReviewCards, type StarterReviewCard } from '../../../courses/starter/reviewCards';
import { useUiLocale } from '../../../i18n/uiLocale';
import { dueItemsInScope } from '../../../lessons/review/reviewScopes';
import { type ReviewRating, useStarterReview } from '../../../lessons/review/useStarterReview';
import { CourseRunnerShell } from '../../../lessons/runner/CourseRunnerShell';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useGoBack } from '../../../ui/useGoBack';
import { StarterSubpage } from '../StarterSubpage';
import { ReviewCard } from './ReviewCard';
import { ReviewDone } from './ReviewDone';

/** Takes the learner once through what is due now. */
export function ReviewSessionScreen() {
  const {
    lang = '',
    scope = 'starter',
    title,
  } = (useRoute().params ?? {}) as NonNullable<AcademyRoutes['ReviewSession']>;
  const { locale, t } = useUiLocale();
  const { presentGuestLogin } = useGuestLogin();
  const writing = useCantoneseContentPreference();
  const heading = title ?? t('review.title');
  const { enabled, state, isFetching, isFailed, rate, refresh } = useStarterReview(lang);

  // The items that were due when the page opened. Later changes do not affect this round.
  const [keys, setKeys] = useState<string[]>();
  const due = dueItemsInScope(state, scope);
  // Not from a failed answer without due items: some may be due by now.
  const isUnknown = isFailed && due.length === 0;
  if (!keys && enabled && !isFetching && !isUnknown) setKeys(due.map(({ itemKey }) => itemKey));
  const cards = useQuery({
    queryKey: ['starter-review-cards', lang, keys, locale, writing],
    queryFn: () => loadReviewCards(lang, keys ?? [], t, locale),
    enabled: keys !== undefined && keys.length > 0,
    placeholderData: (former) => former,
    ...builtInContent,
  });

  if (!enabled && lang) {
    return (
      <StarterSubpage title={heading}>
        <EmptyState
          title={t('review.guestTitle')}
          body={t('review.guestBody')}
          actionLabel={t('common.goLogin')}
          onAction={() => presentGuestLogin('academy')}
        />
      </StarterSubpage>
    );
  }
  const isLost = enabled && !keys && isUnknown && !isFetching;
  if (isLost || (cards.isError && !cards.isFetching)) {
    return (
      <StarterSubpage title={heading}>
        <ErrorState onRetry={() => (isLost ? refresh() : void cards.refetch())} />
      </StarterSubpage>
    );
  }
  if ((enabled && !keys) || cards.isLoading) {
    return (
      <StarterSubpage title={heading} meta={t('review.preparingQueue')}>
        <Loading label={t('review.organizingDue')} />
      </StarterSubpage>
    );
  }
  if (!cards.data?.length) {
    return (
      <StarterSubpage title={heading}>
        <EmptyState title={t('review.emptyTitle')} body={t('review.emptyBody')} />
      </StarterSubpage>
    );
  }
  const kind = t(scope === 'grammar' ? 'review.grammarReview' : 'review.starterReview');
  return <Round title={heading} kind={kind} cards={cards.data} rate={rate} refresh={refresh} />;
}

interface RoundProps {
  title: string;
  kind: string;
  cards: StarterReviewCard[];
  rate(itemKey: string, rating: ReviewRating): Promise<void>;
  refresh(): void;
}

function Round({ title, kind, cards, rate, refresh }: RoundProps) {
  const { colors } = useAppTheme();
  const { locale, t } = useUiLocale();
  const leave = useGoBack();
  const [position, setPosition] = useState(0);
  const ratings = useRef<Promise<void>[]>([]);
  const card = cards[position];

  /**
   * Reads the state again after all ratings were answered, because only then does the server know what is still due.
   */
  const readAnew = useEffectEvent(() => {
    const sent = ratings.current;
    ratings.current = [];
    if (sent.length > 0) void Promise.all(sent).then(refresh);
  });
  const isOver = !card;
  useEffect(() => {
    if (isOver) readAnew();
    return readAnew;
  }, [isOver]);

  if (!card) return <ReviewDone title={title} total={cards.length} onClose={leave} />;
  return (
    <ContentLocaleContext value={locale}>
      <CourseRunnerShell
        eyebrow={t('review.sm2Tag', { kind })}
        title={title}
        stepIndex={position + 1}
        stepCount={cards.length}
        closeLabel={t('review.exit')}
        onClose={leave}
      >
        <Text style={{ fontSize: 12.5, lineHeight: 18, color: colors.ink3 }}>{t('review.scheduleHint')}</Text>
        <ReviewCard
          key={card.itemKey}
          card={card}
          onRate={(rating) => {
            ratings.current.push(rate(card.itemKey, rating));
            setPosition(position + 1);
          }}
        />
      </CourseRunnerShell>
    </ContentLocaleContext>
  );
}
