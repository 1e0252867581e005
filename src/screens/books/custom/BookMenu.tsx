import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import type { CustomBook } from '../../../core/records/customBook';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheet } from '../../../ui/AppSheet';
import { ChartColumn, Download, type Icon, Play, SlidersHorizontal, Trash2 } from '../../../ui/icons';
import { AppNavigationRow } from '../../../ui/settings/AppNavigationRow';
import { AppSettingDivider } from '../../../ui/settings/AppSettingDivider';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { kindOf } from './bookRules';
import type { OpenedSheet } from './useOpenedSheet';

export type BookAction = 'learn' | 'manage' | 'statistics' | 'export' | 'delete';

const ITEMS: [action: BookAction, label: MessageKey, icon: Icon][] = [
  ['learn', 'profile.cb.startReview', Play],
  ['manage', 'profile.cb.manage', SlidersHorizontal],
  ['statistics', 'profile.statsAnalysis', ChartColumn],
  ['export', 'profile.cb.export', Download],
  ['delete', 'profile.cb.delete', Trash2],
];

interface Props {
  opened: OpenedSheet<CustomBook>;
  onChoose(action: BookAction, book: CustomBook): void;
}

/** What can be done with a book. */
export function BookMenu({ opened: { item: book, ...sheet }, onChoose }: Props) {
  const { t } = useUiLocale();
  if (!book) return null;
  const items = ITEMS.filter(([action]) => action !== 'delete' || kindOf(book).canDelete);
  return (
    <AppSheet
      {...sheet}
      title={book.name}
      closeAccessibilityLabel={t('profile.closeBookActions')}
      heightPercent={44}
      deferContent={false}
    >
      <ScrollView contentContainerStyle={{ paddingHorizontal: 20, paddingTop: 4, paddingBottom: 20 }}>
        <AppSheetCardGroup>
          {items.map(([action, label, icon], at) => (
            <Fragment key={action}>
              {at > 0 && <AppSettingDivider />}
              <AppNavigationRow
                icon={icon}
                title={t(label)}
                destructive={action === 'delete'}
                showsChevron={false}
                onPress={() => {
                  sheet.onClose();
                  onChoose(action, book);
                }}
              />
            </Fragment>
          ))}
        </AppSheetCardGroup>
      </ScrollView>
    </AppSheet>
  );
}
