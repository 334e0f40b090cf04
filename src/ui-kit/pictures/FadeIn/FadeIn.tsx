/*
 * Fades its content in from transparent to opaque. The animated opacity comes after `style`, so it
 * overrides an opacity set there.
 */
import { Animated } from 'react-native';
import { useFadeAnimation } from '@/ui-kit/util/useFadeAnimation';
import type { FadeInComponent } from './FadeIn.types';

export const FadeIn: FadeInComponent = ({ duration, style, ...viewProps }) => {
  const opacity = useFadeAnimation(duration, 0, 1);
  return <Animated.View {...viewProps} style={[style, { opacity }]} />;
};
