import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { openInStudy, type StackNavigation } from '../../../core/openInTab';
import type { StudyRoutes } from '../../../core/routes';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { BookOpen, type Icon, KeyboardIcon, Layers, PenLine, Repeat2 } from '../../../ui/icons';
import { PressableScale } from '../../../ui/PressableScale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GrowthCard } from '../kit/GrowthCard';
import { useGrowthSage } from '../kit/growthSage';

interface Method {
  route: keyof StudyRoutes;
  params?: StudyRoutes['Game'];
  name: MessageKey;
  about: MessageKey;
  icon: Icon;
  /** Missing for a method that every language has. */
  languages?: string[];
}

const LEARNING_METHODS: Method[] = [
  {
    route: 'StudyHome',
    name: 'profile.methodClassroom',
    about: 'profile.methodClassroomDesc',
    icon: BookOpen,
  },
  {
    route: 'Game',
    params: { game: 'typing' },
    name: 'profile.methodTyping',
    about: 'profile.methodTypingDesc',
    icon: KeyboardIcon,
  },
  {
    route: 'Game',
    params: { game: 'write' },
    name: 'profile.modeWrite',
    about: 'profile.methodWriteDesc',
    icon: PenLine,
  },
  {
    route: 'Game',
    params: { game: 'origami' },
    name: 'profile.methodOrigami',
    about: 'profile.methodOrigamiDesc',
    icon: Layers,
  },
  {
    route: 'Transform',
    name: 'profile.transformPractice',
    about: 'profile.methodFormsDesc',
    icon: Repeat2,
    languages: ['kr', 'ja'],
  },
];

/** Every way to practise words. Some of them can be opened only from here. */
export function LearningMethods() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const navigation = useNavigation<StackNavigation>();
  const language = getLearningLanguage();
  return (
    <GrowthCard hero={false}>
      <Text role="heading" aria-level={2} style={[styles.title, { color: colors.ink }]}>
        {t('profile.methods')}
      </Text>
      <View style={styles.grid}>
        {LEARNING_METHODS.filter(({ languages }) => languages?.includes(language) ?? true).map((method) => (
          <MethodTile
            key={method.name}
            method={method}
            onPress={() => openInStudy(navigation, method.route, method.params)}
          />
        ))}
      </View>
    </GrowthCard>
  );
}

function MethodTile({ method, onPress }: { method: Method; onPress(): void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { chip, sageInk } = useGrowthSage();
  const { name, about, icon: Drawing } = method;
  return (
    <View style={styles.cell}>
      <PressableScale
        accessibilityLabel={t(name)}
        accessibilityHint={t(about)}
        onPress={onPress}
        style={{ ...styles.tile, backgroundColor: chip }}
      >
        <Drawing color={sageInk} size={20} strokeWidth={2.1} />
        <Text style={[styles.name, { color: colors.ink }]}>{t(name)}</Text>
        <Text style={[styles.about, { color: colors.ink3 }]}>{t(about)}</Text>
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 14, lineHeight: 20, fontWeight: '800' },
  // The gaps are inside the cells, so that three cells always fit.
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  cell: { width: '33.33%', padding: 4 },
  tile: { minHeight: 104, borderRadius: 14, padding: 10, gap: 4 },
  name: { marginTop: 4, fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
  about: { fontSize: 10.5, lineHeight: 15 },
});
