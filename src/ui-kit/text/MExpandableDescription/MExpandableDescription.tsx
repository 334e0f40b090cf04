import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { MViewMore, ViewMoreType } from '@/ui-kit/buttons/MViewMore/MViewMore';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = { description?: string; defaultNumLines?: number; isExpandableTextUndelined?: boolean };

const LINE_HEIGHT = 21;

/** Cuts off text after `defaultNumLines` lines, and shows a link that reveals the rest. The misspelled prop must keep
 * its name. */
export function MExpandableDescription({
  description = '',
  defaultNumLines = 2,
  isExpandableTextUndelined = true,
}: Props) {
  const [isExpandable, setIsExpandable] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  // At first, the text may have one line too many. If it fills that line, it is too long, and `detectOverflow` takes the
  // line away again.
  const maxLines = isExpandable ? defaultNumLines : defaultNumLines + 1;
  const detectOverflow = ({ nativeEvent }: LayoutChangeEvent) => {
    if (Math.round(nativeEvent.layout.height / LINE_HEIGHT) > defaultNumLines) setIsExpandable(true);
  };
  return (
    <View testID={getTestID('expandable_description')}>
      <LightText
        type="secondarySmRegular"
        lineHeight={LINE_HEIGHT}
        numberOfLines={isExpanded ? undefined : maxLines}
        onLayout={detectOverflow}
        testID="description"
        title={description}
      />
      {isExpandable ? (
        <View style={styles.toggle}>
          <MViewMore
            type={isExpanded ? ViewMoreType.LESS : ViewMoreType.MORE}
            onPress={() => setIsExpanded(!isExpanded)}
            isTextUnderlined={isExpandableTextUndelined}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ toggle: { alignItems: 'flex-start', marginTop: 8 } });
