import { StyleSheet } from 'react-native';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';
import { Choice } from '../Choice/Choice';
import { TickBox } from './TickBox';

type Props = {
  isTicked: boolean;
  onPress?: () => void;
  disabled?: boolean;
  fill?: string;
  /** The text next to the checkbox, for screen readers. The parent renders the visible text. */
  accessibilityLabel?: string;
  testID?: string;
};

/** A checkbox without text. For rows with a link, where only a press on the box itself should tick it. */
export function StandaloneTickBox({ isTicked, fill, ...choiceProps }: Props) {
  return (
    <Choice {...choiceProps} isChosen={isTicked} style={styles.box}>
      <TickBox isTicked={isTicked} fill={fill} />
    </Choice>
  );
}

const styles = StyleSheet.create({
  box: extendTouchArea(13, 13),
});
