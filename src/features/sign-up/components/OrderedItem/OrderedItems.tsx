/*
 * Puts a heading row, with the section's title on the left and a "pay now" label on the right,
 * above a list of items.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = { title: string; headingTestID: string; children: ReactNode[] };

export function OrderedItems({ title, headingTestID, children }: Props) {
  const { t } = useTranslation();
  // An empty list hides the heading too. Entries are counted, not what they render, so a list of
  // one null would still show the heading. The hook above must run before this return.
  if (children.length === 0) return null;
  return (
    <View style={styles.items}>
      <View style={styles.heading}>
        <LightText
          accessibilityRole="header"
          type="primarySmBoldUpper"
          testID={getTestID(headingTestID)}
          title={title}
        />
        <LightText type="primarySmBoldUpper" title={t('subscription:payNowUpperCase')} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  items: { gap: 12 },
  heading: { flexDirection: 'row', gap: 16, justifyContent: 'space-between' },
});
