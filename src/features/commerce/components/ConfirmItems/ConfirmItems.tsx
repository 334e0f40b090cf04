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

/** What is about to be paid, of one kind; nothing where the order holds none. */
export function ConfirmItems({ heading, headingTestID, rows, ...names }: Props) {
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
        <ConfirmItem key={id} {...row} {...names} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 12 } });
