import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yHeader, getTestID } from '@/ui-kit/util/a11y';
import { ConfirmItem, type ConfirmRow } from './ConfirmItem';

type Props = {
  heading: string;
  headingTestID: string;
  rows: ConfirmRow[];
  rowTestID: string;
  textTestID?: string;
};

/** Lists the ordered items of one kind, such as all classes, on the page where the member pays. Renders nothing if
 * there are none. */
export function ConfirmItems({ heading, headingTestID, rows, ...testIDs }: Props) {
  const { t } = useTranslation();
  if (rows.length === 0) return null;
  return (
    <View style={styles.list}>
      <LightText
        {...a11yHeader({ label: heading, hint: t('accessibility:yourServicesListHint') })}
        type="primarySmBoldUpper"
        numberOfLines={1}
        testID={getTestID(headingTestID)}
        title={heading}
      />
      {rows.map(({ id, ...row }) => (
        <ConfirmItem key={id} {...row} {...testIDs} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 12 } });
