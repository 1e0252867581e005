import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { AcademyRouteLessonRow } from '../../../lessons/kit/AcademyRouteLessonRow';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { GrammarNode } from './route';
import { StarterUnitCard } from './StarterUnitCard';
import type { StarterRoute } from './useStarterRoute';

interface Props {
  route: StarterRoute;
  node: GrammarNode;
  open: boolean;
  onToggle(): void;
}

/** A unit of the grammar course, at its place in the route. */
export function GrammarUnitCard({ route, node, open, onToggle }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const { unit, points, doneCount, status } = node;
  const rows =
    points.length > 0
      ? points.map(({ id, name, nameCn, summary }) => ({ id, name, meta: nameCn || summary }))
      : [{ id: unit.id, name: unit.name, meta: unit.desc }];
  const next = points.find(({ id }) => !route.grammarDone.has(id))?.id;
  const openPoint = (pointId: string) => {
    if (points.length === 0) navigate('StarterGrammar', { unitId: unit.id });
    else if (route.course.lang === 'kr') navigate('StarterGrammarLesson', { lessonId: `kr_g_${pointId}` });
    else navigate('StarterGrammar', { unitId: unit.id, pointId });
  };
  return (
    <StarterUnitCard
      open={open}
      onToggle={onToggle}
      status={status}
      eyebrow={t('starter.grammarEyebrow')}
      title={unit.nameCn}
      done={doneCount}
      total={rows.length}
    >
      {() =>
        rows.map(({ id, name, meta }, i) => (
          <Fragment key={id}>
            {i > 0 && <AcademyRouteHairline colors={colors} inset />}
            <AcademyRouteLessonRow
              number={i + 1}
              title={name}
              titleLines={2}
              meta={meta}
              done={route.grammarDone.has(id)}
              current={id === next}
              accent={colors.blue}
              colors={colors}
              onPress={() => openPoint(id)}
            />
          </Fragment>
        ))
      }
    </StarterUnitCard>
  );
}
