import { View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Check, User } from '../../ui/icons';
import { Spinner } from '../../ui/Spinner';
import { AuthField } from '../kit/AuthField';
import { AuthSection } from '../kit/panelHeadings';
import { useAuthTheme } from '../kit/useAuthTheme';
import { StatusText } from './StatusText';
import type { RegisterFormState } from './useRegisterForm';

export function AccountSection({ values, change, isEmailInvalid, check }: RegisterFormState) {
  const { t } = useUiLocale();
  const { colors } = useAuthTheme();
  const isBad = check.status === 'taken' || check.status === 'error';
  const color = check.status === 'available' ? colors.olive : isBad ? colors.red : colors.ink3;
  return (
    <AuthSection index="01" title={t('auth.register.sectionAccount')}>
      <AuthField
        icon={User}
        label={t('auth.register.email')}
        placeholder={t('auth.register.emailPlaceholder')}
        value={values.email}
        onChangeText={change('email')}
        keyboardType="email-address"
        autoComplete="email"
      />
      {isEmailInvalid && <StatusText color={colors.red} text={t('auth.register.emailInvalid')} />}
      {check.text !== '' && (
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 6 }}>
          {check.status === 'checking' && <Spinner silent size="small" color={colors.ink3} />}
          {check.status === 'available' && <Check size={14} color={colors.olive} />}
          <StatusText color={color} text={check.text} />
        </View>
      )}
    </AuthSection>
  );
}
