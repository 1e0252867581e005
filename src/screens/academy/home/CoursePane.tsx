import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { View } from 'react-native';
import { builtInContent } from '../../../core/queries/freshness';
import { type AcademyPaneKey, visibleAcademyTabs } from '../../../courses/academyPanes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { StandIn } from '../../../ui/StandIn';
import { type CoursePaneProps, coursePanes, isPaneBuilt, paneOwner } from '../coursePanes';

interface Props extends CoursePaneProps {
  language: string;
  onOpenPane(pane: AcademyPaneKey): void;
}

/** A course in its page. Its code comes when the page is first shown. */
export function CoursePane({ language, pane, bottomPad, onOpenPane }: Props) {
  const load = coursePanes[paneOwner(language, pane)];
  const {
    data: Pane,
    refetch,
    isError,
    isFetching,
  } = useQuery({
    queryKey: ['course-pane', language, pane],
    queryFn: async () => (await load?.(language, pane)) ?? null,
    enabled: load !== undefined,
    ...builtInContent,
  });
  // Keeps the same element, so that changes around the panes do not redraw them.
  const drawn = useMemo(() => Pane && <Pane pane={pane} bottomPad={bottomPad} />, [Pane, pane, bottomPad]);
  if (!load || Pane === null)
    return <UnbuiltPane language={language} bottomPad={bottomPad} onOpenPane={onOpenPane} />;
  if (drawn) return drawn;
  return (
    <View style={{ flex: 1, justifyContent: 'center', padding: 16, paddingBottom: bottomPad }}>
      {isError && !isFetching ? <ErrorState onRetry={() => void refetch()} /> : <Loading />}
    </View>
  );
}

/** Leads to a course that exists, or else to the words. */
function UnbuiltPane({ language, bottomPad, onOpenPane }: Omit<Props, 'pane'>) {
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const built = visibleAcademyTabs(language, t).find(({ key }) => isPaneBuilt(language, key));
  return (
    <View style={{ flex: 1, paddingBottom: bottomPad }}>
      <StandIn
        action={
          built
            ? { label: t('academy.openPane', { pane: built.label }), onPress: () => onOpenPane(built.key) }
            : { label: t('academy.openWords'), onPress: () => navigate('Study') }
        }
      />
    </View>
  );
}
