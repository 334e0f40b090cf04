import { View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = { selectedFacility?: string; address?: string };

/** Where a newcomer is going to be a member. */
export function MYourFacility({ selectedFacility, address }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <LightText
        accessibilityRole="header"
        type="primarySmBoldUpper"
        testID={getTestID('your_facility_title')}
        title={t('subscription:yourFacility')}
      />
      <Line title={t('subscription:selectedFacility')} text={selectedFacility} testID="selected_facility" />
      <Line title={t('subscription:address')} text={address} testID="address" />
    </View>
  );
}

function Line({ title, text, testID }: { title: string; text?: string; testID: string }) {
  const { gray } = useThemeColors();
  return (
    <View>
      <MText type="secondarySmRegular" color={gray[400]} numberOfLines={1} title={title} />
      <LightText type="secondaryBaseRegular" numberOfLines={1} testID={getTestID(testID)} title={text} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  section: { borderBottomWidth: 2, borderColor: colors.black[500], gap: 12, paddingBottom: 20 },
}));
