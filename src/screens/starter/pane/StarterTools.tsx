import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AcademyRoutes } from '../../../core/routes';
import { drawnRoutes } from '../../../core/screenLoaders';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyToolTile } from '../../../lessons/kit/AcademyToolTile';
import { dueItemsInScope } from '../../../lessons/review/reviewScopes';
import { useLocalReviewKeys } from '../../../lessons/review/useLocalReviewKeys';
import { useStarterReview } from '../../../lessons/review/useStarterReview';
import {
  BookA,
  BookOpen,
  BookText,
  Grid2x2,
  History,
  type Icon,
  Play,
  Puzzle,
  Volume2,
} from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StarterRoute } from './useStarterRoute';

interface Tool {
  key: string;
  icon: Icon;
  title: string;
  color: string;
  filled?: boolean;
  badge?: number;
  /** The page that it opens. If that page is not built, the tool is not shown. */
  page: keyof AcademyRoutes;
  onPress(): void;
}

const HAS_LETTERS = ['kr', 'ja', 'en'];

/** Four ways beside the route. */
export function StarterTools({ route }: { route: StarterRoute }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const { course, plan, current } = route;
  const isJapanese = course.lang === 'ja';
  const hasRules = isJapanese || course.lang === 'en';
  const reviews = useStarterReview(course.lang, useLocalReviewKeys(course.lang));
  const lessonsTitle = t(isJapanese ? 'starter.kanaLesson' : 'starter.letterLesson');

  const review: Tool = {
    key: 'review',
    icon: History,
    title: t('academy.overview.review'),
    color: colors.amber,
    badge: dueItemsInScope(reviews.state, 'starter').length,
    page: 'ReviewSession',
    onPress: () =>
      navigate('ReviewSession', { lang: course.lang, scope: 'starter', title: t('starter.review') }),
  };
  const letters: Tool[] = [
    {
      key: 'chart',
      icon: Grid2x2,
      title: t(isJapanese ? 'starter.kanaChart' : 'starter.letterChart'),
      color: colors.blue,
      page: 'StarterReference',
      onPress: () => navigate('StarterReference'),
    },
    hasRules
      ? {
          key: 'sound',
          icon: Volume2,
          title: t('starter.pronunciation'),
          color: colors.olive,
          page: 'StarterPronunciation',
          onPress: () => navigate('StarterPronunciation'),
        }
      : {
          key: 'composer',
          icon: Puzzle,
          title: t('starter.spelling'),
          color: colors.olive,
          page: 'StarterComposer',
          onPress: () => navigate('StarterComposer'),
        },
    {
      key: 'letters',
      icon: BookA,
      title: lessonsTitle,
      color: colors.green,
      page: plan ? 'StarterLessons' : 'StarterStageLessons',
      onPress: () =>
        plan
          ? navigate('StarterLessons')
          : navigate('StarterStageLessons', { stage: 0, track: route.activeTrack(), title: lessonsTitle }),
    },
  ];
  const words: Tool[] = [
    ...(route.grammar.length > 0
      ? [
          {
            key: 'grammar',
            icon: BookOpen,
            filled: true,
            title: t('starter.grammarEyebrow'),
            color: colors.blue,
            page: 'StarterGrammar' as const,
            onPress: () => navigate('StarterGrammar'),
          },
        ]
      : []),
    {
      key: 'words',
      icon: BookText,
      title: t('starter.vocabLabel'),
      color: colors.olive,
      page: 'StarterVocabulary',
      onPress: () => navigate('StarterVocabulary'),
    },
    {
      key: 'continue',
      icon: Play,
      title: t('common.continue'),
      color: colors.green,
      filled: true,
      page: 'StarterCourseLesson',
      onPress: () => route.open(current),
    },
  ];
  const hasLetters = HAS_LETTERS.includes(course.lang) || course.presentation.showLegacyTools;
  const tools = [review, ...(hasLetters ? letters : words)];
  return (
    <View style={styles.row}>
      {tools
        .filter(({ page }) => drawnRoutes.has(page))
        .map(({ key, page, ...tool }) => (
          <AcademyToolTile key={key} colors={colors} {...tool} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 } });
