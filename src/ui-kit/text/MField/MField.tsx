import { View } from 'react-native';
import { MFieldTitle } from '../MFieldTitle/MFieldTitle';
import { MFieldValue } from '../MFieldValue/MFieldValue';

type Props = { title?: string; value?: string; valueTestID?: string };

/** A small title above a large, bold value, such as the date of a booking. */
export function MField({ title, value, valueTestID }: Props) {
  return (
    <View>
      <MFieldTitle text={title} />
      <MFieldValue text={value} testID={valueTestID} />
    </View>
  );
}
