import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { legalPageAddress } from '../../../auth/legal/legalDocuments';
import { haptics } from '../../../core/device/haptics';
import { getAppConfig } from '../../../core/edition';
import { installedVersionName, useAppUpdate } from '../../../core/release/appUpdate';
import { editionName } from '../../../i18n/editionName';
import { useUiLocale } from '../../../i18n/uiLocale';
import { WEB_ORIGIN } from '../../../platform/buildSettings';
import { openLink } from '../../../platform/systemLinks';
import { BrandSeal } from '../../../ui/BrandSeal';
import {
  ArrowDown,
  BadgeCheck,
  BookOpen,
  Building2,
  FileText,
  Globe,
  Hand,
  Info,
  Mail,
  TypeIcon,
} from '../../../ui/icons';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { Screen } from '../../../ui/Screen';
import { AppFootnote } from '../../../ui/settings/AppFootnote';
import { AppInfoRow } from '../../../ui/settings/AppInfoRow';
import { AppNavigationRow } from '../../../ui/settings/AppNavigationRow';
import { AppSettingGroup } from '../../../ui/settings/AppSettingGroup';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useOperator } from './operator';
import { RowGroup } from './RowGroup';

interface Props {
  /** Given when the page stands in a sheet, which has its own title. */
  onClose?: () => void;
  onOpenContact?: () => void;
}

/** A link that cannot be opened does nothing; an error would only disturb. */
const opens = (address: string) => () => {
  haptics.selection();
  openLink(address).catch(() => {});
};

export function AboutAppScreen({ onClose, onOpenContact }: Props) {
  const { t, locale } = useUiLocale();
  const navigation = useNavigation();
  const operator = useOperator();
  const inEnglish = locale === 'en';
  return (
    <Screen
      header={onClose ? undefined : <ProfileSubpageHeader title={t('profile.aboutTitle')} />}
      contentStyle={onClose ? styles.sheet : styles.page}
    >
      <View style={styles.sections}>
        <Hero />
        <RowGroup title={t('profile.appInfo')}>
          <AppInfoRow icon={Info} title={t('settings.version')} value={installedVersionName()} />
          <UpdateRow />
          <AppInfoRow icon={Building2} title={t('profile.operator')} value={operator.name} />
          <AppInfoRow icon={FileText} title={t('profile.icp')} value={operator.filing} />
        </RowGroup>
        <RowGroup title={t('profile.legalPolicy')}>
          <AppNavigationRow
            icon={Hand}
            title={t('settings.privacy')}
            onPress={opens(legalPageAddress('privacy', inEnglish))}
          />
          <AppNavigationRow
            icon={FileText}
            title={t('settings.terms')}
            onPress={opens(legalPageAddress('terms', inEnglish))}
          />
          {operator.isReal ? (
            <AppNavigationRow
              icon={Globe}
              title={t('profile.officialSite')}
              value={operator.website}
              onPress={opens(WEB_ORIGIN)}
            />
          ) : (
            <AppInfoRow icon={Globe} title={t('profile.officialSite')} value={operator.website} />
          )}
          <AppNavigationRow
            icon={Mail}
            title={t('profile.contact')}
            detail={t('profile.contactDetail')}
            onPress={onOpenContact ?? (() => navigation.navigate('Contact'))}
          />
        </RowGroup>
        {getAppConfig().variant === 'cantonese' && <Credits />}
        <AppFootnote text={operator.footnote} />
      </View>
    </Screen>
  );
}

function Hero() {
  const { t, locale } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <AppSettingGroup radius={20} style={styles.hero}>
      <View style={[styles.logo, { borderColor: colors.line }]}>
        <BrandSeal size={72} radius={18} />
      </View>
      <Text role="heading" aria-level={2} style={[styles.name, { color: colors.ink }]}>
        {editionName(locale)}
      </Text>
      <Text style={[styles.note, { color: colors.ink2 }]}>{t('profile.tagline')}</Text>
      <Text style={[styles.note, { color: colors.ink3 }]}>
        {t('profile.versionLine', { version: installedVersionName() })}
      </Text>
    </AppSettingGroup>
  );
}

function UpdateRow() {
  const { t } = useUiLocale();
  const { phase, info, present, check } = useAppUpdate();
  const values = {
    idle: undefined,
    checking: t('settings.update.checking'),
    upToDate: t('settings.upToDate'),
    available: info ? t('settings.update.found', { version: info.versionName }) : undefined,
    failed: t('settings.update.failed'),
  };
  return (
    <AppNavigationRow
      icon={ArrowDown}
      title={t('settings.checkUpdate')}
      value={values[phase]}
      showsChevron={Boolean(info)}
      onPress={() => {
        if (info) present('notes');
        else void check();
      }}
    />
  );
}

/** The open works that the Cantonese edition builds on. */
function Credits() {
  const { t } = useUiLocale();
  return (
    <RowGroup title={t('profile.openSource')}>
      <AppNavigationRow
        icon={BookOpen}
        title="Rime Cantonese"
        detail={t('profile.rimeMaps')}
        onPress={opens('https://github.com/rime/rime-cantonese')}
      />
      <AppNavigationRow
        icon={TypeIcon}
        title="Noto Sans HK"
        detail="SIL Open Font License 1.1"
        onPress={opens('https://fonts.google.com/noto/specimen/Noto+Sans+HK')}
      />
      <AppInfoRow icon={BadgeCheck} title="NorvaWord Originals" value="auto_validated" />
    </RowGroup>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 28 },
  sheet: { paddingTop: 4, paddingHorizontal: 20, paddingBottom: 28 },
  sections: { gap: 14 },
  hero: { alignItems: 'center', paddingVertical: 20, paddingHorizontal: 16, gap: 3 },
  logo: { borderWidth: 0.6, borderRadius: 18, overflow: 'hidden', marginBottom: 8 },
  name: { fontSize: 19, lineHeight: 27, fontWeight: '900' },
  note: { fontSize: 12, lineHeight: 18 },
});
