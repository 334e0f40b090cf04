import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MText } from '@/ui-kit/text/MText/MText';

type Props = { name: string; isSelected?: boolean; onSelect: () => void };

export function MBluetoothEntrance({ name, isSelected = false, onSelect }: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  return (
    <View style={styles.row}>
      <MText type="primarySmBoldUpper" color={gray[100]} style={styles.name} title={name} />
      <MButton
        buttonType={isSelected ? 'cta_5_contained' : 'cta_5_outlined'}
        onPress={onSelect}
        style={styles.button}
        title={isSelected ? t('common:selected') : t('common:select')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 16, justifyContent: 'space-between' },
  name: { flex: 1 },
  button: { width: 96 },
});
