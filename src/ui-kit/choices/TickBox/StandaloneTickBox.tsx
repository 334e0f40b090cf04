import { StyleSheet } from 'react-native';
import { widenTouch } from '@/ui-kit/util/extendTouchArea';
import { Choice } from '../Choice/Choice';
import { TickBox } from './TickBox';

type Props = {
  isTicked: boolean;
  onPress?: () => void;
  disabled?: boolean;
  fill?: string;
  /** What the text beside it says. */
  accessibilityLabel?: string;
  testID?: string;
};

/** A box that is pressed without the text beside it, because that text holds a link. */
export function LoneTickBox({ isTicked, fill, ...choice }: Props) {
  return (
    <Choice {...choice} isChosen={isTicked} style={styles.box}>
      <TickBox isTicked={isTicked} fill={fill} />
    </Choice>
  );
}

const styles = StyleSheet.create({
  box: widenTouch(13, 13),
});
