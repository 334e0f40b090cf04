/*
 * Shows a field with an optional label, picture, icon and chevron around the name of the selected
 * option. It keeps no state and contains no list: a press goes to `onPress`, and the new choice
 * comes back through `selectedOption`. The label, the button and its hint share the same text, and
 * the test IDs are derived from it unless the parent gives one.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { FieldButton } from '@/ui-kit/fields/FieldButton/FieldButton';
import { FieldLabel } from '@/ui-kit/fields/LabelledField/FieldLabel';
import { Avatar } from '@/ui-kit/pictures/Avatar/Avatar';
import { Icon, type IconName } from '@/ui-kit/pictures/Icon/Icon';
import { MText } from '@/ui-kit/text/MText/MText';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { getTestID } from '@/ui-kit/util/a11y';
import { getResponsiveSize } from '@/ui-kit/util/getResponsiveSize';
import type { DrawerOption } from '../MBottomDrawer/DrawerOption';

/** `MBottomDrawer` adds `imageBackgroundColor` to the option that it passes to `onPressItem`. */
type Option = DrawerOption & { imageBackgroundColor?: string };

type Props = {
  label?: string;
  /**
   * Null and undefined both give an empty field. To show a hint text such as "Choose a region",
   * the parent passes it as the name of an option.
   */
  selectedOption?: Option | null;
  onPress?: () => void;
  /**
   * Also greys out the text and the chevron, and hides `leftIcon`.
   */
  disabled?: boolean;
  labelType?: MTextType;
  /**
   * The space between the label and the field. Without a label, it has no effect.
   */
  labelMarginBottom?: number;
  /** Greys out the label, and has no other effect. */
  isSelected?: boolean;
  /**
   * The colour of the option's name. `disabled` takes precedence over it, and an empty string
   * counts as not set.
   */
  selectedColor?: string;
  /**
   * Only affects the look: without the chevron, the field can still be pressed.
   */
  showChevron?: boolean;
  leftIcon?: IconName;
  /**
   * Used for the field itself. The label gets the same ID with `_title` at the end.
   */
  testID?: string;
};

/** A field that shows the selected option. When it is pressed, the parent opens the list of options. */
export function MDropdown({
  label,
  selectedOption,
  onPress,
  disabled = false,
  labelType = 'secondaryBaseRegular',
  labelMarginBottom = 9,
  isSelected = false,
  selectedColor,
  showChevron = true,
  leftIcon,
  testID,
}: Props) {
  const colors = useThemeColors();
  const { t } = useTranslation();
  // The empty object makes it possible to destructure when nothing is selected. The picture then
  // disappears, because `hasImage` is undefined, and the name is an empty string.
  const { name = '', hasImage, image, imageBackgroundColor } = selectedOption ?? {};
  // The label "Region" gives `getTestID('region_dropdown')`. Without a label, the ID has nothing
  // before the underscore, so fields without labels share it unless they get a `testID`.
  const defaultTestID = getTestID(`${label?.toLowerCase() ?? ''}_dropdown`);
  return (
    <View>
      {label ? (
        <FieldLabel
          type={labelType}
          color={isSelected ? colors.gray[500] : colors.gray[100]}
          marginBottom={labelMarginBottom}
          style={styles.label}
          title={label}
          testID={`${testID ?? defaultTestID}_title`}
        />
      ) : null}
      <FieldButton
        label={label}
        value={name}
        hint={label && t('accessibility:dropdownHint', { label })}
        disabled={disabled}
        onPress={onPress}
        testID={testID ?? defaultTestID}
      >
        <View style={styles.choice}>
          {hasImage ? (
            <View style={styles.picture}>
              <Avatar
                name={name}
                image={image}
                color={imageBackgroundColor}
                letterTestID={getTestID('selected_option_name')}
              />
            </View>
          ) : null}
          {leftIcon && !disabled ? (
            <Icon name={leftIcon} size={20} color={colors.primary[100]} style={styles.icon} />
          ) : null}
          <MText
            accessible={false}
            type={getResponsiveSize('secondarySmRegular', 'secondaryBaseRegular', 'secondaryBaseRegular')}
            color={disabled ? colors.gray[500] : selectedColor || colors.gray[100]}
            numberOfLines={2}
            style={styles.name}
            title={name}
            testID={getTestID('selected_option_text')}
          />
        </View>
        {showChevron ? (
          <Icon name="chevron-down" size={20} color={disabled ? colors.gray[500] : colors.gray[100]} />
        ) : null}
      </FieldButton>
    </View>
  );
}

/**
 * `choice` and `name` may shrink, so that a long name wraps to its second line or is cut off
 * there, instead of pushing the chevron out of the field.
 */
const styles = StyleSheet.create({
  label: { paddingBottom: 0 },
  choice: { alignItems: 'center', flexDirection: 'row', flexShrink: 1 },
  picture: { marginRight: 8 },
  icon: { marginRight: 16 },
  name: { flexShrink: 1 },
});
