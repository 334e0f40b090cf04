/*
 * Draws a full-width row with a title and an arrow that leads to the deletion of the account. It
 * deletes nothing itself and leaves the action to the caller's onPress.
 */
import { TouchableOpacity } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLinkButton, getTestID } from '@/ui-kit/util/a11y';

export function DeleteAccountLink({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { accent } = useThemeColors();
  const styles = useStyles();
  // Used both as the label of the whole row for screen readers and as the visible text. The inner
  // text is marked as not accessible, so that the title isn't announced twice.
  const title = t('common:deleteAccount');
  return (
    <TouchableOpacity
      {...a11yLinkButton({ label: title })}
      onPress={onPress}
      style={styles.row}
      testID={getTestID('delete_account_link')}
    >
      <MText accessible={false} type="secondaryBaseBold" color={accent[400]} style={styles.title} title={title} />
      <Icon name="chevron-right" size={27.5} color={accent[400]} />
    </TouchableOpacity>
  );
}

/**
 * The title takes up all the free width, which pushes the arrow to the end of the row.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    alignItems: 'center',
    borderBottomWidth: 2,
    borderColor: colors.black[400],
    borderTopWidth: 2,
    flexDirection: 'row',
    paddingHorizontal: 24,
    paddingVertical: 12,
  },
  title: { flex: 1 },
}));
