import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AcademyRoutes } from '../../../core/routes';
import type { ExamTarget } from '../../../courses/examTargets';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import {
  ChartLine,
  FileText,
  type Icon,
  ListChecks,
  Network,
  RefreshCw,
  Target,
  Timer,
  TypeIcon,
} from '../../../ui/icons';
import type { ThemeColors } from '../../../ui/theme/colors';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExamToolTile } from './ExamToolTile';

interface Tool {
  icon: Icon;
  title: MessageKey;
  subtitle?: MessageKey;
  color: 'blue' | 'red' | 'green' | 'amber';
  badge?: number;
  tab?: NonNullable<AcademyRoutes['ExamPractice']>['tab'];
  route?: 'ExamDrillPicker' | 'ExamReview' | 'ExamKnowledge' | 'ExamHistory';
}

function skillsOf({ id }: ExamTarget): MessageKey {
  if (id === 'topik1') return 'exam.pane.skillsLR';
  return id === 'topik2' ? 'exam.pane.skillsLRW' : 'exam.pane.byTarget';
}

function toolsOf(target: ExamTarget, dueCount: number): Tool[] {
  const review = (title: MessageKey, due?: MessageKey, none?: MessageKey): Tool => ({
    icon: RefreshCw,
    title,
    subtitle: dueCount > 0 ? due : none,
    color: 'red',
    badge: dueCount,
    route: 'ExamReview',
  });
  const points = (title: MessageKey, subtitle?: MessageKey): Tool => ({
    icon: Network,
    title,
    subtitle,
    color: 'green',
    route: 'ExamKnowledge',
  });
  const scores = (title: MessageKey, subtitle: MessageKey): Tool => ({
    icon: ChartLine,
    title,
    subtitle,
    color: 'blue',
    route: 'ExamHistory',
  });
  if (target.languageCode === 'kr') {
    return [
      {
        icon: Target,
        title: 'exam.drills',
        subtitle: 'exam.pane.tenOrTwenty',
        color: 'blue',
        route: 'ExamDrillPicker',
      },
      review('exam.pane.wrongReview', 'exam.pane.dueToday', 'exam.pane.forgetting'),
      points('exam.pane.pointMap', 'exam.pane.weakExplain'),
      scores('exam.pane.scoreReport', skillsOf(target)),
    ];
  }
  if (target.languageCode === 'en') {
    return [
      {
        icon: ListChecks,
        title: 'exam.pane.special',
        subtitle: 'exam.pane.short',
        color: 'blue',
        tab: 'drills',
      },
      {
        icon: Timer,
        title: 'exam.comprehensive',
        subtitle: 'exam.pane.readingPaper',
        color: 'amber',
        tab: 'mocks',
      },
      points('exam.pane.points', 'exam.knowledge'),
      review('exam.pane.review', 'exam.pane.todo', 'grammar.consolidate'),
    ];
  }
  if (target.languageCode === 'yue') {
    return [
      {
        icon: ListChecks,
        title: 'exam.pane.sixTypes',
        subtitle: 'exam.pane.perPack20',
        color: 'blue',
        tab: 'papers',
      },
      review('exam.pane.wrongReview', 'exam.pane.dueToday', 'grammar.consolidate'),
      {
        icon: TypeIcon,
        title: 'exam.pane.scriptTrack',
        subtitle: 'exam.pane.sharedProgress',
        color: 'green',
        tab: 'papers',
      },
      scores('exam.pane.practiceLog', 'exam.pane.accountSync'),
    ];
  }
  return [
    { icon: FileText, title: 'exam.pane.papersShort', color: 'blue', tab: 'papers' },
    { icon: ListChecks, title: 'exam.pane.special', color: 'blue', tab: 'drills' },
    { icon: Timer, title: 'exam.pane.mocksShort', color: 'amber', tab: 'mocks' },
    points('exam.pane.points'),
    review('exam.pane.review'),
  ];
}

/** The ways to practice, side by side. */
export function ToolTiles({ target, dueCount }: { target: ExamTarget; dueCount: number }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const toneOf = (color: Tool['color']): string => colors[color satisfies keyof ThemeColors];
  return (
    <View style={styles.row}>
      {toolsOf(target, dueCount).map(({ title, subtitle, color, tab, route, ...tool }) => (
        <ExamToolTile
          {...tool}
          key={title}
          title={t(title)}
          subtitle={subtitle && t(subtitle)}
          color={toneOf(color)}
          colors={colors}
          onPress={() => (route ? navigate(route) : navigate('ExamPractice', { tab }))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
