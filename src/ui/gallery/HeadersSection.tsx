import { View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { AppBar } from '../AppBar';
import { BrandBar } from '../BrandBar';
import { BrandHeader } from '../BrandHeader';
import { BrandSeal } from '../BrandSeal';
import { HeaderButton } from '../HeaderButton';
import { ImmersiveTopNav } from '../ImmersiveTopNav';
import { Search, Settings } from '../icons';
import { PageTitle } from '../PageTitle';
import { RootTopNav } from '../RootTopNav';
import { SubpageHeader } from '../SubpageHeader';

export function HeadersSection() {
  const { t } = useUiLocale();
  const search = <HeaderButton icon={Search} accessibilityLabel={t('common.search')} />;
  const settings = <HeaderButton icon={Settings} accessibilityLabel={t('common.more')} />;
  return (
    <View style={{ gap: 14, marginHorizontal: -14 }}>
      <SubpageHeader title={t('nav.academy')} subtitle={t('settings.themeMeta')} meta="3 / 12" />
      <SubpageHeader title={t('nav.academy')} backVariant="solid" controlDiameter={44} right={search} />
      <AppBar title={t('nav.study')} subtitle={t('settings.themeMeta')} onMenu={() => {}} right={search} />
      <RootTopNav
        title={t('nav.radio')}
        subtitle={t('settings.themeMeta')}
        actions={
          <>
            {search}
            {settings}
          </>
        }
      />
      <ImmersiveTopNav title={t('common.inProgress')} meta="7 / 20" progress={0.35} actions={settings} />
      <BrandBar />
      <View style={{ paddingHorizontal: 18, gap: 14 }}>
        <BrandHeader />
        <PageTitle kicker="Unit 3" title={t('nav.academy')} subtitle={t('settings.themeMeta')} />
        <BrandSeal size={88} radius={26} />
      </View>
    </View>
  );
}
