import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

/** Shows the facility of the cart. Despite its name, it can't be edited, because all items of a cart belong to one
 * facility. */
export function MCartFacilityEdit({ facility }: { facility: string }) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <LightText
        type="secondary2XsRegular"
        testID={getTestID('chosen_facility_text')}
        title={`${t('valueCards:chosenFacility')} :`}
      />
      <LightText
        type="secondary2XsRegular"
        numberOfLines={1}
        style={styles.name}
        testID={getTestID('chosen_facility_name')}
        title={facility}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 }, name: { flexShrink: 1 } });
