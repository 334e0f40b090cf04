import { StyleSheet, TouchableOpacity } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton } from '@/ui-kit/util/a11y';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';

type Props = {
  title: string;
  isExpanded: boolean;
  /** False if the button opens a page instead of expanding a form. */
  hasChevron?: boolean;
  onPress?: () => void;
};

/** The button for changing a consent's bank account or card. It expands a form or, without a chevron, opens a page. */
export function ChangeAccountButton({ title, isExpanded, hasChevron = true, onPress }: Props) {
  const { t } = useTranslation();
  const { gray, primary } = useThemeColors();
  const color = isExpanded ? gray[500] : primary[100];
  const actionText = t('personalData:changeAccountDetails');
  return (
    <TouchableOpacity
      {...a11yButton({ label: title, hint: actionText })}
      aria-expanded={hasChevron ? isExpanded : undefined}
      onPress={onPress}
      style={styles.row}
      testID={actionText}
    >
      <MText accessible={false} type="secondarySmRegular" color={color} title={title} />
      {hasChevron ? <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} size={20} color={color} /> : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { ...extendTouchArea(12, 5), alignItems: 'center', alignSelf: 'flex-start', flexDirection: 'row', gap: 4 },
});
