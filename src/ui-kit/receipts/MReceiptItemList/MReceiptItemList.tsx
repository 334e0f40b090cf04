/*
 * Renders a heading and a `MReceiptItem` for each item.
 */
import { View } from 'react-native';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yHeader } from '@/ui-kit/util/a11y';
import { MReceiptItem, type ReceiptItem } from '../MReceiptItem/MReceiptItem';

type Props = { heading: string; receiptItems?: ReceiptItem[] };

export function MReceiptItemList({ heading, receiptItems = [] }: Props) {
  // Hides the heading too when there is nothing to list.
  if (receiptItems.length === 0) return null;
  // The items have no id, so their position is the key.
  return (
    <View>
      <LightText {...a11yHeader({ label: heading })} type="primarySmBoldUpper" numberOfLines={1} title={heading} />
      {receiptItems.map((item, index) => (
        <MReceiptItem key={index} {...item} />
      ))}
    </View>
  );
}
