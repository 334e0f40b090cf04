import createIconSet from '@expo/vector-icons/createIconSet';
import icons from '@/assets/fonts/KitIcons.json';
import { silenceIcons } from '@/ui-kit/util/a11y';

/** The filled icons, which Feather does not have. A new one is a word in `scripts/cutIcons.py`. */
export const KitIcon = silenceIcons(createIconSet(icons, 'KitIcons', require('@/assets/fonts/KitIcons.ttf')));
