import { StyleSheet } from 'react-native';
import type { LibraryState } from '../../../../core/records/library';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { LibraryBottomBar } from '../book/BottomBar';
import { useLibraryDesign } from '../libraryDesign';
import type { WordActions } from './useWordActions';
import { ACTION_ICONS, batchActions } from './wordActions';

/** What can be done with the selected words. */
export function BatchBar({ actions, filter }: { actions: WordActions; filter: LibraryState | undefined }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { accentDeep, nested } = useLibraryDesign();
  const { selected, isPending, ask } = actions;
  const disabled = selected.size === 0 || isPending;
  const ink = disabled ? colors.inkFaint : accentDeep;
  return (
    <LibraryBottomBar>
      {batchActions(filter).map((action) => {
        const Sign = ACTION_ICONS[action];
        const label = t(`library.action.${action}`);
        return (
          <Tap
            key={action}
            label={label}
            disabled={disabled}
            onPress={() => ask(action, [...selected])}
            style={[styles.button, { backgroundColor: nested }]}
          >
            <Sign color={ink} size={18} strokeWidth={2.1} />
            <Text numberOfLines={3} style={[styles.label, { color: ink }]}>
              {label}
            </Text>
          </Tap>
        );
      })}
    </LibraryBottomBar>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minWidth: 0,
    minHeight: 56,
    alignSelf: 'stretch',
    borderRadius: 14,
    paddingHorizontal: 4,
    paddingVertical: 5,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
  },
  label: { width: '100%', fontSize: 10.5, lineHeight: 13, fontWeight: '700', textAlign: 'center' },
});
