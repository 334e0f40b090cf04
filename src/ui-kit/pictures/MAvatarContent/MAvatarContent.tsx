/*
 * Stacks a title with the name above a row that holds the member number and an info icon with a
 * tooltip. The texts come from the `profilePage` translations, and both lines use the same theme
 * grey.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MCardDescription } from '@/ui-kit/cards/MCardDescription/MCardDescription';
import { MCardTitle } from '@/ui-kit/cards/MCardTitle/MCardTitle';
import { MTooltipIcon } from '@/ui-kit/text/MTooltipIcon/MTooltipIcon';

/**
 * A missing `memberNumber` becomes an empty string, so the label is followed by nothing instead of
 * the word "undefined".
 */
type Props = { name?: string; memberNumber?: string; containerStyle?: StyleProp<ViewStyle> };

/** The member's name and number, shown below their avatar. */
export function MAvatarContent({ name, memberNumber = '', containerStyle }: Props) {
  const { t } = useTranslation('profilePage');
  const { gray } = useThemeColors();
  return (
    <View style={[containerStyle, styles.column]}>
      <MCardTitle text={name} color={gray[100]} />
      <View style={styles.row}>
        <MCardDescription text={`${t('memberId')}: ${memberNumber}`} color={gray[100]} />
        <MTooltipIcon
          icon="info"
          iconSize={20}
          tooltipHeight={100}
          tooltipNumberOfLines={3}
          tooltipText={t('toolTipDescription')}
          tooltipWidth={240}
        />
      </View>
    </View>
  );
}

/**
 * `column` comes after `containerStyle` in the style array, so a caller can't change
 * `justifyContent`.
 */
const styles = StyleSheet.create({
  column: { justifyContent: 'center' },
  row: { alignItems: 'center', flexDirection: 'row' },
});
