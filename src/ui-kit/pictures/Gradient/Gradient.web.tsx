import { View } from 'react-native';
import type { ShadeComponent } from './Gradient.types';

/** The toolkit's own gradient measures itself and is drawn twice, which every card of a long list would pay for. */
export const Shade: ShadeComponent = ({ colors, locations, towardsCorner = false, style, ...view }) => {
  const stops = colors.map((color, index) => {
    const location = locations?.[index];
    return location === undefined ? color : `${color} ${100 * location}%`;
  });
  const gradient: object = {
    backgroundImage: `linear-gradient(${towardsCorner ? 'to top right' : 'to bottom'}, ${stops.join(', ')})`,
  };
  return <View {...view} style={[style, gradient]} />;
};
