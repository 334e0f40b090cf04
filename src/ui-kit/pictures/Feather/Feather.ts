import icons from '@expo/vector-icons/Feather';
import { silenceIcons } from '@/ui-kit/util/a11y';

/** The thin icons. */
export const Feather = silenceIcons(icons);
