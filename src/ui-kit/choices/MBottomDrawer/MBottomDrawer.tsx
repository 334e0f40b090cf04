import { FlatList, StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { BottomSheet } from '@/ui-kit/dialogs/BottomSheet/BottomSheet';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getPictureColor } from '@/ui-kit/util/getAvatarColor';
import { type DrawerOption, isSelectedOption } from './DrawerOption';
import { DrawerRow, ROW_DISTANCE } from './DrawerRow';

export type { DrawerOption };

/** Every drawer has a name, for the screen reader if not for all. */
type Name = { heading: string; accessibilityLabel?: string } | { heading?: undefined; accessibilityLabel: string };

type Props<Option extends DrawerOption> = Name & {
  drawerVisible: boolean;
  setDrawerVisible: (isVisible: boolean) => void;
  options: Option[];
  description?: string;
  /** The colour goes with the option, so that a field can show the same circle. */
  onPressItem?: (option: Option & { imageBackgroundColor: string }) => void;
  isSelectable?: boolean;
  selectedOption?: DrawerOption | null;
  hideOnNoInternet?: boolean;
  testID?: string;
  accessibilityHint?: string;
  optionType?: string;
  onModalHide?: () => void;
};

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
        getItemLayout={(_, index) => ({ index, length: ROW_DISTANCE, offset: index * ROW_DISTANCE })}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => {
          const pictureColor = getPictureColor(index, colors);
          const choose = () => onPressItem?.({ ...item, imageBackgroundColor: pictureColor });
          return (
            <DrawerRow
              option={item}
              type={optionType}
              pictureColor={pictureColor}
              onPress={isSelectable ? choose : undefined}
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

const styles = StyleSheet.create({
  text: { marginBottom: 12, paddingHorizontal: 20 },
  list: { flexGrow: 0, width: '100%' },
});
