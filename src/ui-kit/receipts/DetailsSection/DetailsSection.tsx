import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yHeader } from '@/ui-kit/util/a11y';

type Props = { heading: string; headingTestID?: string; children: ReactNode };

/** A section of a receipt, order or invoice, with a heading at the top and a line at the bottom. */
export function DetailsSection({ heading, headingTestID, children }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <LightText
        {...a11yHeader({ label: heading })}
        type="primarySmBoldUpper"
        numberOfLines={1}
        testID={headingTestID}
        title={heading}
      />
      {children}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  section: { borderBottomColor: colors.gray[200], borderBottomWidth: 2, gap: 12, paddingBottom: 16 },
}));
