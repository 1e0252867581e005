/*
 * Holds the sheets of the profile page and shows the one that the parent names in open. It keeps
 * no state of its own: closing sends null through onChange, and the about page moves on to the
 * contact page by sending 'contact'. The contents are loaded as separate parts through dynamic
 * imports.
 */
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheet } from '../../../ui/AppSheet';
import { laterPart } from '../../../ui/laterPart';

const PlanSettingsSheet = laterPart(() =>
  import('../../books/settings/PlanSettingsSheet').then((file) => file.PlanSettingsSheet),
);
const AboutAppScreen = laterPart(() => import('../about/AboutAppScreen').then((file) => file.AboutAppScreen));
const ContactUsScreen = laterPart(() =>
  import('../about/ContactUsScreen').then((file) => file.ContactUsScreen),
);
const AppSettingsScreen = laterPart(() =>
  import('../settings/AppSettingsScreen').then((file) => file.AppSettingsScreen),
);

export type ProfileSheetKind = 'studySettings' | 'settings' | 'about' | 'contact';

/**
 * studySettings has no entry because its sheet is not wrapped in AppSheet below.
 */
const TITLES = {
  settings: 'profile.settings',
  about: 'profile.aboutTitle',
  contact: 'profile.contact',
} as const;

interface Props {
  open: ProfileSheetKind | null;
  onChange(next: ProfileSheetKind | null): void;
}

/** The pages that open over 我的; one at a time. */
export function ProfileSheets({ open, onChange }: Props) {
  const { t } = useUiLocale();
  const close = () => onChange(null);
  const contents = {
    settings: <AppSettingsScreen onClose={close} />,
    about: <AboutAppScreen onClose={close} onOpenContact={() => onChange('contact')} />,
    contact: <ContactUsScreen onClose={close} />,
  };
  // The three AppSheets stay mounted and are switched by open, whereas the plan sheet is mounted
  // only while wanted and so starts anew each time.
  return (
    <>
      {(['settings', 'about', 'contact'] as const).map((kind) => (
        <AppSheet
          key={kind}
          open={open === kind}
          onClose={close}
          title={t(TITLES[kind])}
          heightPercent={88}
          deferContent={false}
        >
          {contents[kind]}
        </AppSheet>
      ))}
      {open === 'studySettings' && <PlanSettingsSheet open onClose={close} />}
    </>
  );
}
