import type { StyleProp, TextStyle } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';

/** A row of the drawer. Fields of its caller's own come back with it. */
export type DrawerOption = {
  id?: number;
  name?: string;
  /** A round picture before the name, or the name's first letter. */
  hasImage?: boolean;
  image?: ImageAsset | null;
  /** A dot at the end of the row. */
  hasBadge?: boolean;
  optionTextStyle?: StyleProp<TextStyle>;
};

/** By id where the selected option has one, otherwise by name. */
export const isSelectedOption = (option: DrawerOption, selected?: DrawerOption | null) =>
  Boolean(selected) && (selected?.id ? option.id === selected.id : option.name === selected?.name);
