import { LinearGradient } from 'expo-linear-gradient';
import type { ShadeComponent } from './Shade.types';

/** Darkens a picture under a text. */
export const Shade: ShadeComponent = (props) => <LinearGradient {...props} />;
