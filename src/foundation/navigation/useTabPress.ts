import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

type TabStack = {
  getParent: () => { addListener: (event: 'tabPress', listener: () => void) => () => void } | undefined;
  isFocused: () => boolean;
};

/** Calls when a member presses the tab that he is on. */
export const useTabPress = (onPress: () => void) => {
  const navigation = useNavigation<TabStack>();
  const press = useEffectEvent(onPress);
  useEffect(
    () =>
      navigation.getParent()?.addListener('tabPress', () => {
        if (navigation.isFocused()) press();
      }),
    [navigation],
  );
};
