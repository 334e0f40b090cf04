import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getResponsiveSize } from '@/ui-kit/util/getResponsiveSize';

type Props = {
  label: string;
  amount: string;
  /** The amount in the alternative currency, if the club has one. */
  alternativeAmount?: string;
  isTotal?: boolean;
  /** An icon that tells more about the label. */
  explanation?: ReactNode;
  labelTestID?: string;
  amountTestID?: string;
  alternativeAmountTestID?: string;
};

/** A line of a sum: amounts below each other end at the same edge. */
export function AmountRow({
  label,
  amount,
  alternativeAmount,
  isTotal = false,
  explanation,
  labelTestID,
  amountTestID,
  alternativeAmountTestID = amountTestID,
}: Props) {
  const type = isTotal ? 'secondaryBaseBold' : 'secondarySmRegular';
  const width: DimensionValue = getResponsiveSize('50%', '35%', '20%');
  return (
    <View style={styles.row}>
      {explanation ? <View style={styles.explanation}>{explanation}</View> : null}
      <LightText type={type} textAlign="right" style={styles.label} testID={labelTestID} title={label} />
      <View style={{ width }}>
        <LightText type={type} numberOfLines={1} textAlign="right" testID={amountTestID} title={amount} />
        {alternativeAmount ? (
          <LightText
            type={type}
            numberOfLines={1}
            textAlign="right"
            testID={alternativeAmountTestID}
            title={alternativeAmount}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
  /** On the line of the label, whatever room the icon takes to be hit. */
  explanation: { marginVertical: -3 },
  label: { flexShrink: 1 },
});
