import { StyleSheet, TouchableOpacity } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton } from '@/ui-kit/util/a11y';
import { widenTouch } from '@/ui-kit/util/extendTouchArea';

type Props = {
  title: string;
  isExpanded: boolean;
  /** Without one the button leads elsewhere. */
  hasChevron?: boolean;
  onPress?: () => void;
};

/** Unfolds the account that a consent draws on, or leads to where it is changed. */
export function ChangeAccountButton({ title, isExpanded, hasChevron = true, onPress }: Props) {
  const { t } = useTranslation();
  const { gray, primary } = useThemeColors();
  const color = isExpanded ? gray[500] : primary[100];
  const name = t('personalData:changeAccountDetails');
  return (
    <TouchableOpacity
      {...a11yButton({ label: title, hint: name })}
      aria-expanded={hasChevron ? isExpanded : undefined}
      onPress={onPress}
      style={styles.row}
      testID={name}
    >
      <MText accessible={false} type="secondarySmRegular" color={color} title={title} />
      {hasChevron ? <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} size={20} color={color} /> : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { ...widenTouch(12, 5), alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: 4 },
});
