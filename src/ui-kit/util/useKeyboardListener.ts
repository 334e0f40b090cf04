import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Returns whether the on-screen keyboard is open, but doesn't notice one that was already open at the first render. */
export const useKeyboardListener = () => {
  const [isKeyboardShown, setIsKeyboardShown] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsKeyboardShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsKeyboardShown(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isKeyboardShown;
};
