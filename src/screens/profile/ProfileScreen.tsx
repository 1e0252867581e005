import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { RefreshControl, View } from 'react-native';
import { useAuth } from '../../auth/useAuth';
import type { ProfileRoutes } from '../../core/routes';
import { drawnRoutes } from '../../core/screenLoaders';
import type { MessageKey } from '../../i18n/messages';
import { useUiLocale } from '../../i18n/uiLocale';
import { AppSheet } from '../../ui/AppSheet';
import {
  BookMarked,
  BookPlus,
  BookX,
  CircleUserRound,
  Compass,
  FileText,
  type Icon,
  Info,
  Library,
  Mail,
  Radar,
  Settings,
  SlidersHorizontal,
  Smartphone,
  Sparkles,
  Trophy,
} from '../../ui/icons';
import { Screen } from '../../ui/Screen';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { PlanSettingsSheet } from '../books/settings/PlanSettingsSheet';
import { FeatureMenu, type FeatureMenuItem, type FeatureMenuTone } from './home/FeatureMenu';
import { IdentityBlock } from './home/IdentityBlock';
import { useLearnerFigures } from './home/learnerFigures';
import { StatsRow } from './home/StatsRow';
import { AppSettingsScreen } from './settings/AppSettingsScreen';

type PlainRoute = {
  [Name in keyof ProfileRoutes]: undefined extends ProfileRoutes[Name] ? Name : never;
}[keyof ProfileRoutes];
type Entry = [route: PlainRoute, label: MessageKey, icon: Icon, tone: FeatureMenuTone];

const PROGRESS: Entry[] = [
  ['LearningReport', 'profile.learningReport', FileText, 'blue'],
  ['Experience', 'profile.experience', Sparkles, 'amber'],
  ['Achievements', 'profile.achievements', Trophy, 'green'],
  ['LearningPath', 'profile.learningPath', Compass, 'olive'],
  ['Radar', 'profile.radar', Radar, 'accent'],
];
const WORDS: Entry[] = [
  ['Library', 'library.title', Library, 'accent'],
  ['WordBooks', 'profile.wrongBook', BookX, 'red'],
  ['CustomBooks', 'profile.customBooks', BookPlus, 'blue'],
  ['Notebook', 'profile.notebook', BookMarked, 'amber'],
];
const ACCOUNT: Entry[] = [
  ['ProfileSettings', 'profile.loginAndAccount', CircleUserRound, 'accent'],
  ['AuthorizedDevices', 'profile.dev.title', Smartphone, 'blue'],
];
const HELP: Entry[] = [
  ['About', 'profile.aboutTitle', Info, 'blue'],
  ['Contact', 'profile.contact', Mail, 'green'],
];

/** The learner's own page: how far they are, and the way to everything that is theirs. */
export function ProfileScreen() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { status } = useAuth();
  const navigation = useNavigation();
  const figures = useLearnerFigures();
  const [isRefreshing, setRefreshing] = useState(false);
  const [sheet, setSheet] = useState<'settings' | 'studySettings' | null>(null);
  const close = () => setSheet(null);

  const missed = figures.missedWords > 0 ? t('profile.wordCount', { count: figures.missedWords }) : undefined;
  const leadingTo = (entries: Entry[]): FeatureMenuItem[] =>
    entries
      .filter(([route]) => drawnRoutes.has(route))
      .map(([route, label, icon, tone]) => ({
        key: route,
        label: t(label),
        icon,
        tone,
        right: route === 'WordBooks' ? missed : undefined,
        onPress: () => navigation.navigate(route),
      }));
  const opening = (kind: typeof sheet, label: MessageKey, icon: Icon, tone: FeatureMenuTone) => ({
    key: label,
    label: t(label),
    icon,
    tone,
    onPress: () => setSheet(kind),
  });

  async function refresh(): Promise<void> {
    setRefreshing(true);
    await figures.refresh().catch(() => {});
    setRefreshing(false);
  }

  return (
    <Screen
      contentStyle={{ paddingHorizontal: 16 }}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={() => void refresh()}
          tintColor={colors.accent}
          colors={[colors.accent]}
        />
      }
    >
      <View style={{ gap: 14 }}>
        <IdentityBlock
          onEdit={() => navigation.navigate('ProfileSettings')}
          onSettings={() => setSheet('settings')}
        />
        <StatsRow figures={figures} />
        <FeatureMenu items={leadingTo(PROGRESS)} />
        <FeatureMenu items={leadingTo(WORDS)} />
        <FeatureMenu
          items={[
            opening('studySettings', 'study.settings', SlidersHorizontal, 'olive'),
            opening('settings', 'profile.settings', Settings, 'ink'),
            ...leadingTo(status === 'guest' ? HELP : [...ACCOUNT, ...HELP]),
          ]}
        />
      </View>
      <AppSheet
        open={sheet === 'settings'}
        onClose={close}
        title={t('profile.settings')}
        heightPercent={88}
        deferContent={false}
      >
        <AppSettingsScreen onClose={close} />
      </AppSheet>
      {sheet === 'studySettings' && <PlanSettingsSheet open onClose={close} />}
    </Screen>
  );
}
