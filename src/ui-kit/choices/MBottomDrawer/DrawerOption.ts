import type { StyleProp, TextStyle } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';

/** An option in an `MBottomDrawer`. The parent can add fields of its own, which `onPressItem` passes back. */
export type DrawerOption = {
  id?: number;
  name?: string;
  /** Shows `image` in a circle before the name. Without an image, the circle contains the first letter of the name. */
  hasImage?: boolean;
  image?: ImageAsset | null;
  /** Shows a dot at the end of the row. */
  hasBadge?: boolean;
  optionTextStyle?: StyleProp<TextStyle>;
};

/** Compares the ids or, if the selected option has no id, the names. */
export const isSelectedOption = (option: DrawerOption, selected?: DrawerOption | null) =>
  Boolean(selected) && (selected?.id ? option.id === selected.id : option.name === selected?.name);
