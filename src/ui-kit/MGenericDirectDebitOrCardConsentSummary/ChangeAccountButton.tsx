/*
 * Draws the button that changes the account, optionally with a chevron. It does not remember
 * whether it is expanded: the owner passes isExpanded and updates it after onPress.
 */
import Feather from '@expo/vector-icons/Feather';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '../MText/MText';
import { a11yButton } from '../util/a11y';

type Props = { title: string; isExpanded: boolean; hasChevron: boolean; onPress?: () => void };

export function ChangeAccountButton({ title, isExpanded, hasChevron, onPress }: Props) {
  const { t } = useTranslation();
  const { gray, primary } = useThemeColors();
  // Expanding turns text and chevron gray, so the state shows even without a chevron.
  const color = isExpanded ? gray[500] : primary[100];
  // Serves as label, hint and testID, whatever title is displayed.
  const name = t('personalData:changeAccountDetails');
  return (
    <TouchableOpacity {...a11yButton({ label: name, hint: name })} onPress={onPress} style={styles.row} testID={name}>
      <MText accessible={false} type="secondarySmRegular" color={color} title={title} />
      {hasChevron ? <Feather name={isExpanded ? 'chevron-up' : 'chevron-down'} size={20} color={color} /> : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: 4, minHeight: 44 },
});
