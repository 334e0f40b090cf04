/*
 * Puts a label and the caller's filter options on a scrolling page whose header carries the reset
 * action. It holds no filter state: the options come in as children, and a reset only calls back
 * to the caller.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Page } from '@/ui-kit/pages/Page/Page';
import { MLabelBlockWIcon } from '@/ui-kit/text/MLabelBlockWIcon/MLabelBlockWIcon';
import { readableWidth } from '@/ui-kit/util/readableWidth';

type Props = { label: string; onReset: () => void; testID?: string; children: ReactNode };

/** A page that lists the options of one search filter, with a button to reset them. */
export function FilterPage({ label, onReset, testID, children }: Props) {
  const { gray } = useThemeColors();
  return (
    <Page header={{ isFilterResetContain: true, reset: onReset }} testID={testID}>
      <ScrollView contentContainerStyle={styles.options}>
        <View style={styles.label}>
          <MLabelBlockWIcon primaryLabel={label} primaryColor={gray[100]} icon="shopping-bag" />
        </View>
        {children}
      </ScrollView>
    </Page>
  );
}

/**
 * The shared width style is spread first, so the bottom padding set here wins over one that it
 * might contain.
 */
const styles = StyleSheet.create({ options: { ...readableWidth, paddingBottom: 24 }, label: { padding: 24 } });
