import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../i18n/uiLocale';
import { HeaderButton } from './HeaderButton';
import { ChevronLeft, Menu } from './icons';
import { Text } from './Text';
import { useAppTheme } from './theme/useAppTheme';
import { topBar } from './topBar';

interface Props {
  title?: string;
  subtitle?: string;
  left?: ReactNode;
  right?: ReactNode;
  onMenu?: () => void;
}

/** A page's top bar with its leading control, its title and a slot at the end. */
export function AppBar({ title, subtitle, left, right, onMenu }: Props) {
  const { colors, fonts } = useAppTheme();
  return (
    <View style={topBar.row}>
      {left ?? <LeadingControl onMenu={onMenu} />}
      <View style={[topBar.fill, styles.text]}>
        <Text
          role="heading"
          numberOfLines={1}
          style={[topBar.tight, styles.title, { color: colors.ink, fontFamily: fonts.uiBold }]}
        >
          {title ?? ''}
        </Text>
        {subtitle ? (
          <Text numberOfLines={1} style={[topBar.note, { color: colors.ink3, fontFamily: fonts.sc }]}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      {right ? <View style={topBar.right}>{right}</View> : null}
    </View>
  );
}

function LeadingControl({ onMenu }: Pick<Props, 'onMenu'>) {
  const navigation = useNavigation();
  const { t } = useUiLocale();
  if (onMenu) return <HeaderButton icon={Menu} accessibilityLabel={t('common.menu')} onPress={onMenu} />;
  if (!navigation.canGoBack()) return null;
  return (
    <HeaderButton icon={ChevronLeft} accessibilityLabel={t('common.back')} onPress={navigation.goBack} />
  );
}

const styles = StyleSheet.create({
  text: { alignSelf: 'stretch', justifyContent: 'center', gap: 2 },
  title: { fontSize: 20, lineHeight: 23, fontWeight: '900', letterSpacing: -0.45 },
});
