import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyContinueHero } from '../../../lessons/kit/AcademyContinueHero';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { LongList } from '../../../ui/LongList';
import { loadWritingGuides } from '../../../writing/guides/writingGuide';
import { GrammarUnitCard } from './GrammarUnitCard';
import { PaneEnd } from './PaneEnd';
import { RouteCard } from './RouteCard';
import type { StarterRouteNode } from './route';
import { stageName } from './routeTexts';
import { StarterTools } from './StarterTools';
import { UnitCard } from './UnitCard';
import { lessonSubtitle } from './unitRows';
import { type StarterRoute, useStarterRoute } from './useStarterRoute';

interface Props {
  /** What the tab bar covers. */
  bottomPad: number;
  /** What an edition shows above its course. */
  head?: ReactNode;
}

/** The whole starter course as one route. */
export function AcademyStarterPane(props: Props) {
  const route = useStarterRoute();
  // The lessons have pads to write on.
  useEffect(() => void loadWritingGuides(getLearningLanguage()).catch(() => {}), []);
  return route && <RouteList route={route} {...props} />;
}

/** Draws only the visible part of the route, however long it is. */
export function RouteList({ route, bottomPad, head }: Props & { route: StarterRoute }) {
  const { locale } = useUiLocale();
  // Until the learner has chosen a card, the one with the next lesson is open.
  const [openCardKey, setOpenCardKey] = useState<string | null>();
  const currentCard = route.nodes.find(
    (node) => node.kind === 'course' && route.current && node.lessons.includes(route.current),
  )?.key;
  const open = openCardKey === undefined ? currentCard : openCardKey;

  const drawNode = ({ item: node }: { item: StarterRouteNode }) => {
    const isOpen = node.key === open;
    const onToggle = () => setOpenCardKey(isOpen ? null : node.key);
    return node.kind === 'course' ? (
      <UnitCard route={route} unit={node} open={isOpen} onToggle={onToggle} />
    ) : (
      <GrammarUnitCard route={route} node={node} open={isOpen} onToggle={onToggle} />
    );
  };
  return (
    <ContentLocaleContext value={locale}>
      <LongList
        testID="starter-pane"
        data={route.nodes}
        keyExtractor={({ key }) => key}
        renderItem={drawNode}
        initialNumToRender={6}
        ListHeaderComponent={<PaneHead route={route}>{head}</PaneHead>}
        ListFooterComponent={<PaneEnd route={route} />}
        contentContainerStyle={[styles.page, { paddingBottom: bottomPad }]}
        ItemSeparatorComponent={Gap}
      />
    </ContentLocaleContext>
  );
}

const Gap = () => <View style={styles.gap} />;

function PaneHead({ route, children }: { route: StarterRoute; children: ReactNode }) {
  const { t } = useUiLocale();
  const { course, current, isThrough, done, total, skippedLessons } = route;
  const title = current?.title ?? '';
  return (
    <View style={styles.head}>
      {children}
      <AcademyContinueHero
        pane="starter"
        eyebrow={t('starter.lessonOf', {
          n: route.number,
          stage: stageName(course.lang, current?.stage ?? 0, t),
        })}
        title={title}
        subtitle={current && lessonSubtitle(current)}
        note={
          skippedLessons > 0
            ? t('starter.levelStartNote', { unit: route.startUnit, n: skippedLessons })
            : undefined
        }
        progress={done / total}
        meta={t('starter.lessonsMeta', { done, total })}
        retry={isThrough}
        actionLabel={t(isThrough ? 'academy.replay' : 'common.continue')}
        accessibilityLabel={t(isThrough ? 'starter.replayA11y' : 'starter.continueLearnA11y', { title })}
        onPress={() => route.open(current)}
      />
      <StarterTools route={route} />
      <RouteCard route={route} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 14 },
  head: { gap: 14, paddingBottom: 14 },
  gap: { height: 10 },
});
