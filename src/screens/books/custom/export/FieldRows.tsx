import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { AppSheetCardGroup } from '../../../../ui/sheet/AppSheetCardGroup';
import { AppSheetRadioMark } from '../../../../ui/sheet/AppSheetRadioMark';
import { AppSheetRowDivider } from '../../../../ui/sheet/AppSheetRowDivider';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { FIELDS } from './exportChoices';

interface Props {
  chosen: string[];
  onToggle(field: string): void;
}

/** Which parts of each word go into the file. */
export function FieldRows({ chosen, onToggle }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <AppSheetCardGroup>
      {FIELDS.map(({ key, label, isRequired }, at) => {
        const isChosen = chosen.includes(key);
        return (
          <Fragment key={key}>
            {at > 0 && <AppSheetRowDivider leading={14} />}
            <Tap
              role="checkbox"
              on={isChosen}
              disabled={isRequired}
              haptic="selection"
              onPress={() => onToggle(key)}
              style={styles.row}
            >
              <Text style={[styles.label, { color: colors.ink }]}>
                {t(label)}
                {isRequired && <Text style={{ color: colors.ink3 }}>{t('profile.requiredMark')}</Text>}
              </Text>
              <View style={isRequired && { opacity: 0.6 }}>
                <AppSheetRadioMark selected={isChosen} />
              </View>
            </Tap>
          </Fragment>
        );
      })}
    </AppSheetCardGroup>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 46, paddingHorizontal: 14 },
  label: { flex: 1, fontSize: 13, lineHeight: 19, fontWeight: '600' },
});
