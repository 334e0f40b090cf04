import createIconSet from '@expo/vector-icons/createIconSet';
import icons from '@/assets/fonts/KitIcons.json';

/** The filled icons, which Feather does not have. A new one is a word in `scripts/cutIcons.py`. */
export const KitIcon = createIconSet(icons, 'KitIcons', require('@/assets/fonts/KitIcons.ttf'));
