/*
 * Renders a wrapping row of radio buttons and marks those that match `selectedOption`. The parent
 * owns the selection: a press passes the option to `onPressItem`, and the mark moves when the
 * parent passes a new `selectedOption`.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { a11yLabel, getTestID } from '@/ui-kit/util/a11y';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';
import { Choice } from '../Choice/Choice';

/** An option is identified by its `key` or, without a key, by its `value`. */
export type RadioOption = { label: string; key?: string; value?: unknown };

type Props = {
  /** The name of the group, for screen readers. */
  label: string;
  options: RadioOption[];
  selectedOption?: RadioOption | null;
  /**
   * Receives the entire object from `options`, so the parent can read its `key` or its `value`.
   */
  onPressItem?: (option: RadioOption) => void;
  disabled?: boolean;
};

/**
 * The option, not the selection, decides what is compared: if it has a non-empty key, its value is
 * ignored. With nothing selected the result is false, even for an option that has neither key nor
 * value, where comparing the values alone would give `undefined === undefined`.
 */
const isSelectedOption = (option: RadioOption, selected?: RadioOption | null) =>
  Boolean(selected) && (option.key ? option.key === selected?.key : option.value === selected?.value);

export function MRadioButtonGroup({ label, options, selectedOption, onPressItem, disabled }: Props) {
  const colors = useThemeColors();
  return (
    <View role="radiogroup" {...a11yLabel(label)} style={styles.group}>
      {options.map((option) => {
        const isChosen = isSelectedOption(option, selectedOption);
        // Goes into the test IDs, with spaces kept: "Pay now" gives `pay now_radio_button`. Labels
        // that differ only in case share an ID.
        const name = option.label.toLowerCase();
        return (
          <Choice
            key={option.key ?? option.label}
            role="radio"
            isChosen={isChosen}
            onPress={() => onPressItem?.(option)}
            disabled={disabled}
            title={option.label}
            titleProps={{ type: 'secondaryBaseRegular', testID: getTestID(`${name}_radio_button_text`) }}
            style={styles.option}
            testID={getTestID(`${name}_radio_button`)}
          >
            <Icon
              name={isChosen ? 'radio-button-checked' : 'radio-button-unchecked'}
              size={20}
              color={disabled ? colors.gray[500] : colors.primary[100]}
            />
          </Choice>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { columnGap: 40, flexDirection: 'row', flexWrap: 'wrap', paddingTop: 15, rowGap: 15 },
  option: { ...extendTouchArea(10), gap: 8, maxWidth: '100%' },
});
