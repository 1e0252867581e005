import { View } from 'react-native';
import type { CarrierFallback } from '../carrier/carrierFallback';
import { LoginForm } from '../login/LoginForm';
import { OTPScreen } from '../screens/OTPScreen';
import { RegisterScreen } from '../screens/RegisterScreen';
import { WeChatPhoneScreen } from '../screens/WeChatPhoneScreen';
import { type AuthFlowRoute, GuestAuthFlow } from './authFlow';
import { GuestAuthDismissContext, GuestAuthSheetContext } from './guestSheet';

interface Props {
  fallback: CarrierFallback;
  onDismiss?: () => void;
}

/** The sign-in pages, in a sheet instead of on a stack of their own. */
export function GuestAuthModal({ fallback, onDismiss }: Props) {
  return (
    <GuestAuthSheetContext value={true}>
      <GuestAuthDismissContext value={onDismiss}>
        <View style={{ flex: 1 }}>
          <GuestAuthFlow>{(route) => <Page route={route} fallback={fallback} />}</GuestAuthFlow>
        </View>
      </GuestAuthDismissContext>
    </GuestAuthSheetContext>
  );
}

function Page({ route, fallback }: { route: AuthFlowRoute; fallback: CarrierFallback }) {
  if (route.name === 'OTP') return <OTPScreen />;
  if (route.name === 'Register') return <RegisterScreen />;
  return (
    <>
      <LoginForm initialMethod={fallback.method} initialError={fallback.error} />
      {route.name === 'WeChatPhone' && <WeChatPhoneScreen />}
    </>
  );
}
