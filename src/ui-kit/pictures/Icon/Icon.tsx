import createIconSet from '@expo/vector-icons/createIconSet';
import icons from '@/assets/fonts/Icons.json';
import { silenceIcons } from '@/ui-kit/util/a11y';

export type IconName = keyof typeof icons;

/** The icons of the app: Feather's, and some filled ones beside them. */
export const Icon = silenceIcons(createIconSet(icons, 'Icons', require('@/assets/fonts/Icons.ttf')));
