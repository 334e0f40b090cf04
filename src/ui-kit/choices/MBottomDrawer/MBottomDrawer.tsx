/*
 * Shows a bottom sheet with an optional heading, an optional description and a list of rows. The
 * parent owns both the visibility and the selection: the drawer only reports that it wants to
 * close or that an option was pressed, and changes when new props arrive. For each row, it derives
 * a picture colour from the position, decides whether the row is selected, and wraps the press so
 * that the colour travels back with the option.
 */
import { FlatList, StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { BottomSheet } from '@/ui-kit/dialogs/BottomSheet/BottomSheet';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getAvatarColor } from '@/ui-kit/util/getAvatarColor';
import { type DrawerOption, isSelectedOption } from './DrawerOption';
import { DrawerRow, ROW_HEIGHT_WITH_GAP } from './DrawerRow';

/**
 * Re-exported so that a parent can import the option type together with the drawer.
 */
export type { DrawerOption };

/** A drawer without a heading needs a label for screen readers. */
type HeadingOrLabel =
  { heading: string; accessibilityLabel?: string } | { heading?: undefined; accessibilityLabel: string };

/**
 * Generic, so that `onPressItem` gets the parent's own option type back, including its extra
 * fields.
 */
type Props<Option extends DrawerOption> = HeadingOrLabel & {
  drawerVisible: boolean;
  /**
   * Called with `false` when the sheet asks to close. Choosing an option doesn't call it, so the
   * parent has to close the drawer in `onPressItem` if it should disappear then.
   */
  setDrawerVisible: (isVisible: boolean) => void;
  /**
   * Rows are keyed by their index, so ids may be missing or repeated.
   */
  options: Option[];
  description?: string;
  /** Called with the option and the colour of its picture, so that a field can show the same picture. */
  onPressItem?: (option: Option & { imageBackgroundColor: string }) => void;
  /**
   * Without it, rows get neither a press handler nor a selection state, even if `onPressItem` and
   * `selectedOption` are set.
   */
  isSelectable?: boolean;
  /**
   * While this is empty, rows are announced as buttons. Once it is set, all rows become radio
   * buttons, also if none of them matches.
   */
  selectedOption?: DrawerOption | null;
  hideOnNoInternet?: boolean;
  /**
   * Derived from the heading by default: "Region" gives `getTestID('region_drawer')`.
   */
  testID?: string;
  accessibilityHint?: string;
  /**
   * If it is empty, the rows have no accessibility hint.
   */
  optionType?: string;
  onModalHide?: () => void;
};

/** A list of options that slides up from the bottom of the screen. Without `isSelectable`, it is only for reading. */
export function MBottomDrawer<Option extends DrawerOption>({
  drawerVisible,
  setDrawerVisible,
  options,
  heading = '',
  description,
  onPressItem,
  isSelectable = false,
  selectedOption,
  hideOnNoInternet,
  testID = getTestID(`${heading.toLowerCase()}_drawer`),
  accessibilityLabel = heading,
  accessibilityHint,
  optionType = '',
  onModalHide,
}: Props<Option>) {
  const colors = useThemeColors();
  return (
    <BottomSheet
      accessibilityHint={accessibilityHint}
      accessibilityLabel={accessibilityLabel}
      hideOnNoInternet={hideOnNoInternet}
      isOpen={drawerVisible}
      onHidden={onModalHide}
      onRequestClose={() => setDrawerVisible(false)}
      testID={testID}
    >
      {heading ? (
        <LightText
          accessibilityRole="header"
          type="primaryMdBoldUpper"
          style={styles.text}
          testID={getTestID(heading)}
          textAlign="center"
          title={heading}
        />
      ) : null}
      {description ? (
        <LightText type="secondaryBaseRegular" style={styles.text} textAlign="center" title={description} />
      ) : null}
      <FlatList
        data={options}
        getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT_WITH_GAP, offset: index * ROW_HEIGHT_WITH_GAP })}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => {
          // Depends on the position in the list, not on the option, so reordering the options can
          // change their colours.
          const pictureColor = getAvatarColor(index, colors);
          // Copies the option instead of changing it, because the object belongs to the parent.
          const reportPress = () => onPressItem?.({ ...item, imageBackgroundColor: pictureColor });
          return (
            <DrawerRow
              option={item}
              optionType={optionType}
              pictureColor={pictureColor}
              onPress={isSelectable ? reportPress : undefined}
              isSelected={isSelectable && selectedOption ? isSelectedOption(item, selectedOption) : undefined}
            />
          );
        }}
        showsVerticalScrollIndicator={false}
        style={styles.list}
      />
    </BottomSheet>
  );
}

/**
 * Without `flexGrow: 0`, the list would grow into free space, since a scroll view does so by
 * default. A short list should only be as high as its rows.
 */
const styles = StyleSheet.create({
  text: { marginBottom: 12, paddingHorizontal: 20 },
  list: { flexGrow: 0, width: '100%' },
});
