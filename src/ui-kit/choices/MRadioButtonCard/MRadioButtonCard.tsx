/*
 * Draws a radio button whose state comes from comparing the item's `id` with the id passed in by
 * the parent. A press dispatches the new id to the store and then asks the parent to close the
 * dialog. The card holds no selection itself, so the dot moves only when `selectedBusinessUnit`
 * changes.
 */
import { View } from 'react-native';
import type { BusinessUnit } from '@/foundation/models/records';
import { selectBusinessUnit } from '@/foundation/store/businessUnits/actions';
import { useAppDispatch } from '@/foundation/store/hooks';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Choice } from '../Choice/Choice';

type Props = {
  item: Partial<BusinessUnit>;
  /**
   * Only called with `false` here; opening the dialog is up to the parent.
   */
  setModalVisible: (isVisible: boolean) => void;
  /** The id of the current facility. */
  selectedBusinessUnit?: number | null;
};

/** A radio button for a facility. A press makes it the current facility and closes the dialog around it. */
export function MRadioButtonCard({ item, setModalVisible, selectedBusinessUnit }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const { id, name = '' } = item;
  // Without the first check, an item without an id would appear chosen while no facility is
  // selected, because `undefined === undefined` is true.
  const isChosen = id !== undefined && id === selectedBusinessUnit;
  const select = () => {
    // An item without an id, or with the id 0, can't be selected: the press changes nothing and
    // the dialog stays open.
    if (!id) return;
    dispatch(selectBusinessUnit(id));
    setModalVisible(false);
  };
  return (
    <Choice
      role="radio"
      isChosen={isChosen}
      accessibilityHint={t('accessibility:facilityItem', { name })}
      onPress={select}
      style={styles.row}
      testID={name}
      title={name}
      titleProps={{ type: 'secondaryBaseRegular' }}
    >
      <View style={styles.ring}>{isChosen && <View style={styles.dot} />}</View>
    </Choice>
  );
}

const useStyles = makeStyles((colors) => ({
  /** Reversed, so that the ring comes after the facility's name. */
  row: { flexDirection: 'row-reverse', justifyContent: 'space-between', minHeight: 50, width: '95%' },
  ring: {
    alignItems: 'center',
    borderColor: colors.primary[200],
    borderRadius: 10,
    borderWidth: 2,
    height: 20,
    justifyContent: 'center',
    width: 20,
  },
  dot: { backgroundColor: colors.primary[200], borderRadius: 5, height: 10, width: 10 },
}));
