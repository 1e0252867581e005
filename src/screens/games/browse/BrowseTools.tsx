import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Check, Search, SlidersHorizontal } from '../../../ui/icons';
import { SearchField } from '../../../ui/SearchField';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { BrowseButton } from './BrowseButton';
import { BROWSE_FILTERS } from './browseRules';
import { Popover } from './Popover';
import type { QuickBrowse } from './useQuickBrowse';

/** The two tools of the header, each with its popover. */
export function BrowseTools({ browse }: { browse: QuickBrowse }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { text, filter, popover, openPopover, changingId } = browse;
  const isLocked = changingId !== undefined;
  const ink = (active: boolean) => (active ? colors.accentInk : colors.ink2);
  const isFiltered = filter !== 'active';
  return (
    <View style={styles.tools}>
      <BrowseButton
        size={38}
        label={t('study.quick.searchAction')}
        active={text !== ''}
        disabled={isLocked}
        onPress={() => openPopover('search')}
      >
        <Search color={ink(text !== '')} size={17} strokeWidth={2.3} />
      </BrowseButton>
      <BrowseButton
        size={38}
        label={t('study.quick.filter')}
        value={t(`study.quick.${filter}`)}
        active={isFiltered}
        disabled={isLocked}
        onPress={() => openPopover('filter')}
      >
        <SlidersHorizontal color={ink(isFiltered)} size={17} strokeWidth={2.3} />
      </BrowseButton>
      {popover === 'search' && (
        <Popover title={t('study.quick.searchAction')} onClose={browse.closePopover}>
          <BrowseSearch browse={browse} autoFocus />
        </Popover>
      )}
      {popover === 'filter' && (
        <Popover title={t('study.quick.filter')} onClose={browse.closePopover}>
          <Filters browse={browse} />
        </Popover>
      )}
    </View>
  );
}

export function BrowseSearch({ browse, autoFocus }: { browse: QuickBrowse; autoFocus?: boolean }) {
  const { t } = useUiLocale();
  return (
    <SearchField
      value={browse.text}
      onChangeText={browse.changeText}
      onRest={browse.rest}
      rest={220}
      onSubmit={browse.closePopover}
      placeholder={t('study.quick.search')}
      clearLabel={t('study.quick.clear')}
      autoFocus={autoFocus}
      // The word that is being marked has to stay in the list.
      disabled={browse.changingId !== undefined}
    />
  );
}

function Filters({ browse }: { browse: QuickBrowse }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View role="radiogroup">
      {BROWSE_FILTERS.map((filter) => {
        const isChosen = filter === browse.filter;
        return (
          <Tap
            key={filter}
            role="radio"
            on={isChosen}
            haptic="selection"
            onPress={() => browse.chooseFilter(filter)}
            style={[styles.filter, isChosen && { backgroundColor: colors.accentSoft }]}
          >
            <Text style={[styles.filterText, { color: isChosen ? colors.accentInk : colors.ink }]}>
              {t(`study.quick.${filter}`)}
            </Text>
            {isChosen && <Check color={colors.accentInk} size={16} strokeWidth={2.6} />}
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', gap: 8 },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderRadius: 12,
    paddingHorizontal: 12,
  },
  filterText: { flex: 1, fontSize: 14.5, lineHeight: 20, fontWeight: '600' },
});
