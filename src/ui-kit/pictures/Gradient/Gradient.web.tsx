import { View } from 'react-native';
import type { GradientComponent } from './Gradient.types';

/** Uses a CSS gradient. `LinearGradient` would measure the view and render it twice, which slows down long lists. */
export const Gradient: GradientComponent = ({ colors, locations, towardsTopRight = false, style, ...viewProps }) => {
  const stops = colors.map((color, index) => {
    const location = locations?.[index];
    return location === undefined ? color : `${color} ${100 * location}%`;
  });
  const gradientStyle: object = {
    backgroundImage: `linear-gradient(${towardsTopRight ? 'to top right' : 'to bottom'}, ${stops.join(', ')})`,
  };
  return <View {...viewProps} style={[style, gradientStyle]} />;
};
