import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

/** Leaves the page; does nothing outside of a navigator or on its first page. */
export function useGoBack(): () => void {
  const navigation = use(NavigationContext);
  return () => {
    if (navigation?.canGoBack()) navigation.goBack();
  };
}
