/*
 * Renders one row of a filter list on top of `Choice`, which gets the press handler, the chosen
 * state and the texts for screen readers. The row keeps no state of its own: a press only hands
 * `item` back to the parent, and the check icon and heavier text appear once the parent renders
 * the row again with `selected` set. The string `item` is at once the visible text, the reported
 * value and the start of the test ID.
 */
import { View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { Choice } from '../Choice/Choice';

type Props = {
  item: string;
  onPressFilterResource: (item: string) => void;
  selected: boolean;
  isLastItem?: boolean;
  /** The name of the list, for screen readers. */
  filterScreen?: string;
  description?: string;
  /**
   * Shown after the name and read out with it: `item` "Yoga" and `note` "(3)" give the label "Yoga
   * (3)".
   */
  note?: string;
  /**
   * Replaces the translated default hint, which is built from `item` and `filterScreen`.
   */
  accessibilityHint?: string;
};

/** An option in the list of a filter. Only a selected option shows its description. */
export function MFilterOption({
  item,
  onPressFilterResource,
  selected,
  isLastItem = false,
  filterScreen = '',
  description,
  note,
  accessibilityHint,
}: Props) {
  const { t } = useTranslation();
  const textType = selected ? 'secondaryBaseExtraBold' : 'secondaryBaseRegular';
  const { black, primary } = useThemeColors();
  const styles = useStyles();
  // An empty description counts as none, so a selected row without one keeps the lower minimum
  // height.
  const isDescribed = selected && Boolean(description);
  return (
    <Choice
      isChosen={selected}
      accessibilityLabel={note ? `${item} ${note}` : item}
      accessibilityHint={accessibilityHint ?? t('accessibility:filterOptionHint', { name: item, filterScreen })}
      onPress={() => onPressFilterResource(item)}
      style={[styles.row, isDescribed && styles.describedRow, isLastItem && styles.lastRow]}
      testID={getTestID(`${item}_filter_option`)}
    >
      <View style={styles.texts}>
        <View style={styles.name}>
          <LightText type={textType} numberOfLines={1} style={note !== undefined && styles.besideNote} title={item} />
          {note ? <LightText type={textType} numberOfLines={1} style={styles.note} title={note} /> : null}
        </View>
        {isDescribed && (
          <MText
            type="secondarySmRegular"
            color={black[100]}
            numberOfLines={3}
            style={styles.description}
            title={description}
          />
        )}
      </View>
      {selected && <Icon name="check" size={30} color={primary[200]} />}
    </Choice>
  );
}

/**
 * `describedRow` and `lastRow` follow `row` in the style array, so their values override its
 * minimum height and bottom border.
 */
const useStyles = makeStyles((colors) => ({
  row: { borderBottomWidth: 1, borderColor: colors.black[100], minHeight: 60, paddingLeft: 24, paddingRight: 21 },
  describedRow: { minHeight: 120 },
  lastRow: { borderBottomWidth: 0 },
  texts: { flex: 1 },
  name: { flexDirection: 'row' },
  besideNote: { flexShrink: 1, width: 130 },
  note: { flexShrink: 0 },
  description: { marginVertical: 8 },
}));
