import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Text } from '../../ui/Text';
import { LegalReader } from '../legal/LegalReader';
import type { LegalDocumentKind } from '../legal/legalDocumentKind';
import { AuthCheck } from './AuthCheck';
import { authLayout, authToken } from './authMetrics';
import { useAuthTheme } from './useAuthTheme';

interface Props {
  checked: boolean;
  onToggle: () => void;
}

/** The tick without which nobody is signed in; its two links open what is agreed to. */
export function AuthAgreementRow({ checked, onToggle }: Props) {
  const { t } = useUiLocale();
  const { colors, surface, fonts } = useAuthTheme();
  const [reading, setReading] = useState<LegalDocumentKind | null>(null);

  const prefix = t('auth.login.agreePrefix');
  const terms = t('auth.login.terms');
  const and = t('common.and');
  const privacy = t('auth.login.privacy');
  const plain = [styles.text, { fontFamily: fonts.ui, color: surface.inkFaint }];
  const link = (kind: LegalDocumentKind, text: string) => (
    <Text
      role="link"
      suppressHighlighting
      onPress={() => setReading(kind)}
      style={[styles.text, styles.link, { fontFamily: fonts.uiBold, color: colors.ink2 }]}
    >
      {text}
    </Text>
  );

  return (
    <View style={styles.row}>
      <AuthCheck checked={checked} onPress={onToggle} pieces={[prefix, terms, and, privacy]}>
        <Text style={plain}>{prefix}</Text>
        {link('terms', terms)}
        <Text style={plain}>{and}</Text>
        {link('privacy', privacy)}
      </AuthCheck>
      <LegalReader kind={reading} onClose={() => setReading(null)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: authLayout.agreeHeight,
    marginTop: authToken.groupGap,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: 10.5, lineHeight: 24 },
  link: { fontWeight: '700' },
});
