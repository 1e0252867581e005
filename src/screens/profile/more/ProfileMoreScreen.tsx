import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { drawnRoutes } from '../../../core/screenLoaders';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import {
  BookOpen,
  BookText,
  ChartColumn,
  ChartLine,
  Grid2x2,
  type Icon,
  Info,
  LibraryBig,
  Mail,
  Medal,
  NotebookPen,
  Route,
  ScanLine,
  Settings,
  Smartphone,
  Sparkles,
  User,
} from '../../../ui/icons';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { Screen } from '../../../ui/Screen';
import { AppListMetrics } from '../../../ui/settings/AppListMetrics';
import { AppNavigationRow } from '../../../ui/settings/AppNavigationRow';
import { useRecommendedApps } from '../../../ui/siblings/useRecommendedApps';
import { RowGroup } from '../about/RowGroup';
import type { PlainRoute } from '../home/menuCards';

const GROUPS: [title: MessageKey, rows: [PlainRoute, MessageKey, Icon][]][] = [
  [
    'profile.more.learning',
    [
      ['LearningReport', 'profile.route.learningReport', ChartLine],
      ['Progress', 'profile.route.progress', ChartColumn],
      ['LearningPath', 'profile.route.learningPath', Route],
      ['Experience', 'profile.route.experience', Sparkles],
      ['Achievements', 'profile.route.achievements', Medal],
      ['Radar', 'profile.route.radar', ScanLine],
    ],
  ],
  [
    'profile.more.content',
    [
      ['WordBooks', 'profile.route.wordBooks', BookOpen],
      ['CustomBooks', 'profile.route.customBooks', LibraryBig],
      ['Notebook', 'profile.route.notebook', NotebookPen],
      ['GrammarStudy', 'profile.route.grammarStudy', BookText],
    ],
  ],
  [
    'profile.more.account',
    [
      ['ProfileSettings', 'profile.route.profileSettings', User],
      ['AuthorizedDevices', 'profile.route.authorizedDevices', Smartphone],
      ['Settings', 'profile.route.settings', Settings],
      ['About', 'profile.route.about', Info],
      ['Contact', 'profile.route.contact', Mail],
    ],
  ],
];

/** Every page of the tab in one list. */
export function ProfileMoreScreen() {
  const { t } = useUiLocale();
  const navigation = useNavigation();
  const apps = useRecommendedApps();
  return (
    <Screen
      header={<ProfileSubpageHeader title={t('profile.more.title')} />}
      contentStyle={{ paddingHorizontal: 16, paddingBottom: 28 }}
    >
      <View style={{ gap: AppListMetrics.sectionSpacing }}>
        {GROUPS.map(([title, rows]) => (
          <RowGroup key={title} title={t(title)}>
            {rows
              .filter(([route]) => drawnRoutes.has(route))
              .flatMap(([route, label, icon]) => [
                route === 'About' && apps.open && (
                  <AppNavigationRow
                    key="recommended"
                    icon={Grid2x2}
                    title={t('profile.route.recommendedApps')}
                    onPress={apps.open}
                  />
                ),
                <AppNavigationRow
                  key={route}
                  icon={icon}
                  title={t(label)}
                  onPress={() => navigation.navigate(route)}
                />,
              ])}
          </RowGroup>
        ))}
      </View>
      {apps.sheet}
    </Screen>
  );
}
