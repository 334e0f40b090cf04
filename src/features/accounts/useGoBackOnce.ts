import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/** Leaves the screen if it is still in front, so that a second press does not take the one below along. */
export function useGoBackOnce() {
  const navigation = useNavigation();
  return useCallback(() => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  }, [navigation]);
}
