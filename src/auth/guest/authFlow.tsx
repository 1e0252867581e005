import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, use, useMemo, useState } from 'react';
import type { AuthRoutes } from '../../core/routes';
import { createScreenContext } from '../../ui/layers/createScreenContext';
import { CrossFade } from '../kit/CrossFade';

type RouteName = keyof AuthRoutes;

export type AuthFlowRoute = {
  [Name in RouteName]: { key: string; name: Name; params?: AuthRoutes[Name] };
}[RouteName];

type Go = <Name extends RouteName>(name: Name, params?: AuthRoutes[Name]) => void;

/** The part of a stack's navigation that the sign-in screens use. */
export interface AuthFlowNavigation {
  navigate: Go;
  popTo: Go;
  goBack: () => void;
  canGoBack: () => boolean;
}

const AuthFlowContext = createScreenContext<{ route: AuthFlowRoute; navigation: AuthFlowNavigation } | null>(
  null,
);

const FORM: AuthFlowRoute = { key: 'Login', name: 'Login' };

/** Stands in for the stack of pages where there is none. It has no history: back always means the form. */
export function GuestAuthFlow({ children }: { children: (route: AuthFlowRoute) => ReactNode }) {
  const [route, setRoute] = useState<AuthFlowRoute>(FORM);
  const value = useMemo(() => {
    const go: Go = (name, params) => setRoute({ key: name, name, params } as AuthFlowRoute);
    const goBack = () => setRoute(FORM);
    return {
      route,
      navigation: { navigate: go, popTo: go, goBack, canGoBack: () => route.name !== 'Login' },
    };
  }, [route]);
  // The WeChat sheet comes and goes over the form with a movement of its own.
  const page = route.name === 'WeChatPhone' ? 'Login' : route.name;
  return (
    <AuthFlowContext value={value}>
      <CrossFade showing={page} style={{ flex: 1 }}>
        {children(route)}
      </CrossFade>
    </AuthFlowContext>
  );
}

const OUTSIDE = 'must be used inside AuthStack or GuestAuthModal';

export function useAuthFlowNavigation(): AuthFlowNavigation {
  const flow = use(AuthFlowContext);
  const page = use(NavigationContext) as AuthFlowNavigation | undefined;
  const navigation = flow?.navigation ?? page;
  if (!navigation) throw new Error(`useAuthFlowNavigation ${OUTSIDE}`);
  return navigation;
}

export function useAuthFlowRoute(): AuthFlowRoute {
  const flow = use(AuthFlowContext);
  const page = use(NavigationRouteContext) as AuthFlowRoute | undefined;
  const route = flow?.route ?? page;
  if (!route) throw new Error(`useAuthFlowRoute ${OUTSIDE}`);
  return route;
}
