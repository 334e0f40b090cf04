/*
 * Renders one row with a door's name and a button whose look and title depend on `isSelected`.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { LightText } from '@/ui-kit/text/LightText/LightText';

/**
 * `onSelect` is also called when the door is already selected, so the caller decides what a second
 * press does.
 */
type Props = { name: string; isSelected?: boolean; onSelect: () => void };

/** A door in the list of nearby doors, with a button that selects it. */
export function MBluetoothEntrance({ name, isSelected = false, onSelect }: Props) {
  const { t } = useTranslation();
  // The buttons of all rows have the same titles, so the hint tells screen reader users which door
  // is meant.
  return (
    <View style={styles.row}>
      <LightText type="primarySmBoldUpper" style={styles.name} title={name} />
      <MButton
        accessibilityHint={name}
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
