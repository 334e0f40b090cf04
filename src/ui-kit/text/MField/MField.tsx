import { View } from 'react-native';
import { MFieldTitle } from '../MFieldTitle/MFieldTitle';
import { MFieldValue } from '../MFieldValue/MFieldValue';

type Props = { title?: string; value?: string; valueTestID?: string };

export function MField({ title, value, valueTestID }: Props) {
  return (
    <View>
      <MFieldTitle text={title} />
      <MFieldValue text={value} testID={valueTestID} />
    </View>
  );
}
