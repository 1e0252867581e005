import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUiLocale } from '../../i18n/uiLocale';
import { StandIn } from '../../ui/StandIn';

/** Stands in for a screen that no feature draws yet, and leads back. */
export function NotBuiltYet() {
  const { t } = useUiLocale();
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const back = { label: t('common.back'), onPress: navigation.goBack };
  return (
    <View style={{ flex: 1, paddingTop: top + 24, paddingBottom: bottom + 120 }}>
      <StandIn action={navigation.canGoBack() ? back : undefined} />
    </View>
  );
}
