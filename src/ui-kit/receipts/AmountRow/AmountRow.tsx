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
  /** An icon that opens an explanation. It is shown in front of the label. */
  infoIcon?: ReactNode;
  labelTestID?: string;
  amountTestID?: string;
  alternativeAmountTestID?: string;
};

/** A row with a label and an amount. The amounts of several rows line up in a column. */
export function AmountRow({
  label,
  amount,
  alternativeAmount,
  isTotal = false,
  infoIcon,
  labelTestID,
  amountTestID,
  alternativeAmountTestID = amountTestID,
}: Props) {
  const type = isTotal ? 'secondaryBaseBold' : 'secondarySmRegular';
  const width: DimensionValue = getResponsiveSize('50%', '35%', '20%');
  return (
    <View style={styles.row}>
      {infoIcon ? <View style={styles.infoIcon}>{infoIcon}</View> : null}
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
  /** Keeps the icon's touch area from making the row higher. */
  infoIcon: { marginVertical: -3 },
  label: { flexShrink: 1 },
});
