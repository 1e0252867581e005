import { useState } from 'react';
import { useUiLocale } from '../../i18n/uiLocale';
import { Screen } from '../Screen';
import { SegmentedTabs } from '../SegmentedTabs';
import { SubpageHeader } from '../SubpageHeader';
import { ThemeToggleButton } from '../ThemeToggleButton';
import { CardsSection } from './CardsSection';
import { ControlsSection } from './ControlsSection';
import { HeadersSection } from './HeadersSection';
import { LayersSection } from './LayersSection';
import { StatesSection } from './StatesSection';
import { TextSection } from './TextSection';
import { ThemeSection } from './ThemeSection';

const PAGES = {
  theme: ThemeSection,
  text: TextSection,
  controls: ControlsSection,
  cards: CardsSection,
  headers: HeadersSection,
  states: StatesSection,
  layers: LayersSection,
};

type Page = keyof typeof PAGES;

/** The sections, in the look and the language chosen here. */
export function GalleryPage() {
  const { locale, setLocale } = useUiLocale();
  const [page, setPage] = useState<Page>('theme');
  const Section = PAGES[page];
  return (
    <Screen
      transparent={false}
      header={
        <SubpageHeader
          title="Gallery"
          subtitle="src/ui"
          meta={locale}
          right={<ThemeToggleButton />}
          onBack={() => setPage('theme')}
        />
      }
    >
      <SegmentedTabs
        tabs={[
          { key: 'zh-CN', label: '简体' },
          { key: 'zh-TW', label: '繁體' },
          { key: 'en', label: 'English' },
        ]}
        active={locale}
        onChange={setLocale}
      />
      <SegmentedTabs
        tabs={Object.keys(PAGES).map((key) => ({ key: key as Page, label: key }))}
        active={page}
        onChange={setPage}
      />
      <Section />
    </Screen>
  );
}
