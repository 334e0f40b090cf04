/*
 * Shows how many places are free, or what applies when none are, as one line of text in a rounded
 * pill. The component keeps `height` and `showIcon` for its own layout and hands the remaining
 * props to `getAvailabilityText`, which chooses the wording and fills in defaults for missing
 * values.
 */
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yAccessible, getTestID } from '@/ui-kit/util/a11y';
import { FlameIcon } from './FlameIcon';
import { type Availability, getAvailabilityText } from './getAvailabilityText';

type Props = Availability & { height?: number; showIcon?: boolean };

/** A pill with text such as "5 of 20 slots left" or "No. 3 on waiting list". */
export function MAvailability({ height = 36, showIcon = true, ...availability }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Half the height as radius makes the ends semicircles at any height: 36 gives 18.
  return (
    <View style={styles.row}>
      <View
        {...a11yAccessible()}
        style={[styles.pill, { borderRadius: height / 2, height }]}
        testID={getTestID('class_availability')}
      >
        {showIcon && <FlameIcon width={14} height={16} />}
        <LightText
          accessibilityHelper={t('accessibility:availableSlots')}
          type="secondarySmBold"
          numberOfLines={1}
          title={getAvailabilityText(t, availability)}
        />
      </View>
    </View>
  );
}

/**
 * In a `row`, the pill is as wide as its content instead of filling the line. `flexShrink` lets it
 * narrow when space is short, so that the text is cut off inside it.
 */
const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row' },
  pill: {
    alignItems: 'center',
    backgroundColor: colors.primary[200],
    flexDirection: 'row',
    flexShrink: 1,
    gap: 6,
    justifyContent: 'center',
    paddingHorizontal: 14,
  },
}));
