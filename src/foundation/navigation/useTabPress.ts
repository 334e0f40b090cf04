import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

type TabStack = {
  getParent: () => { addListener: (event: 'tabPress', listener: () => void) => () => void } | undefined;
  isFocused: () => boolean;
};

/** Calls `onPress` when a member presses the tab that is already open. */
export const useTabPress = (onPress: () => void) => {
  const navigation = useNavigation<TabStack>();
  const handlePress = useEffectEvent(onPress);
  useEffect(
    () =>
      navigation.getParent()?.addListener('tabPress', () => {
        if (navigation.isFocused()) handlePress();
      }),
    [navigation],
  );
};
