/*
 * Renders a pressable row for one facility, with `isPreferred` deciding its look, its visible name
 * and its test IDs. The row neither stores nor changes the preference: a press passes the whole
 * `item` to `onPressItem`, and the parent has to render the row again with another `isPreferred`
 * to show the result.
 */
import { TouchableOpacity } from 'react-native';
import type { BusinessUnit } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';

type Props = { item: BusinessUnit; onPressItem: (item: BusinessUnit) => void; isPreferred: boolean };

/** A facility in a list. A press adds it to the member's preferred facilities or, with `isPreferred`, removes it. */
export function MPreferredFacilityItem({ item, onPressItem, isPreferred }: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const styles = useStyles();
  // Also the stem of the text's test ID, which adds `_text`, so both IDs change together with
  // `isPreferred`.
  const testID = isPreferred ? 'preferred_facility_item' : 'facility_item';
  const region = isPreferred && item.region?.name; // may differ from the region selected on the page
  // A preferred facility "Central" in the region "North" becomes "Central (North)". If the row
  // isn't preferred, or the region is absent or has an empty name, only the facility's name is
  // left.
  const name = region ? `${item.name} (${region})` : item.name;
  return (
    <TouchableOpacity
      {...a11yButton({ label: name, hint: t('accessibility:preferredFacilityItemHint') })}
      onPress={() => onPressItem(item)}
      style={styles.row}
      testID={getTestID(testID)}
    >
      <LightText
        accessible={false}
        type={isPreferred ? 'secondaryBaseBold' : 'secondaryBaseRegular'}
        numberOfLines={2}
        style={styles.name}
        testID={getTestID(`${testID}_text`)}
        title={name}
      />
      {isPreferred && <Icon name="check-bold" size={25} color={primary[100]} />}
    </TouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.gray[100],
    flexDirection: 'row',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  name: { flex: 1 },
}));
