/*
 * Lists one agreement or consent: its name, a link to the full text and, where the parent handles
 * it, a checkbox. The component holds no state, so the parent has to pass the new `checked` back
 * before the box changes.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import { StandaloneTickBox } from '@/ui-kit/choices/TickBox/StandaloneTickBox';
import { LightText } from '@/ui-kit/text/LightText/LightText';

type Props = {
  label?: string;
  /** The checkbox is only shown if both `checked` and `setChecked` are set. */
  checked?: boolean;
  /**
   * Gets the new state, so true for a press on an unticked box.
   */
  setChecked?: (isTicked: boolean) => void;
  disabled?: boolean;
  onPressReadMore?: () => void;
};

/** An agreement or a consent with a "read more" link and an optional checkbox. */
export function MAgreementsConsentsItem({ label, checked, setChecked, disabled, onPressReadMore }: Props) {
  const colors = useThemeColors();
  const { t } = useTranslation();
  // Applies only while the box is unticked. A ticked box keeps the primary colour even if it is
  // disabled.
  const uncheckedFill = disabled ? colors.black[400] : colors.black[100];
  // `checked` is compared with undefined, because false must still show a box, only an unticked
  // one.
  return (
    <View style={styles.row}>
      {checked !== undefined && setChecked ? (
        <View style={styles.box}>
          <StandaloneTickBox
            isTicked={checked}
            fill={checked ? colors.primary[100] : uncheckedFill}
            onPress={() => setChecked(!checked)}
            disabled={disabled}
            accessibilityLabel={label}
          />
        </View>
      ) : null}
      <LightText
        type="secondarySmRegular"
        style={styles.label}
        title={label}
        testID={t('accessibility:agreementsConsentsItemLabel')}
      />
      <TextLink
        variant="readMore"
        title={t('profilePage:readMore').toLowerCase()}
        hint={label}
        onPress={onPressReadMore}
        style={styles.link}
        testID="agreementsConsentsItemLink"
      />
    </View>
  );
}

/**
 * The label and the link may take 60% and 35%. In a row 300 wide that is 180 and 105, which leaves
 * 15 for the margins and the box, so the label has to be able to shrink.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  box: { marginRight: 16 },
  label: { flexShrink: 1, marginRight: 10, maxWidth: '60%' },
  link: { maxWidth: '35%' },
});
