import Feather from '@expo/vector-icons/Feather';
import { View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { Choice } from '../Choice/Choice';

type Props = {
  item: string;
  /** From 0. */
  index: number;
  onPressFilterResource: (item: string) => void;
  selected: boolean;
  isLastItem?: boolean;
  /** The list's name, as it is read out. */
  filterScreen: string;
  description?: string;
};

export function MFilterOption({
  item,
  index,
  onPressFilterResource,
  selected,
  isLastItem = false,
  filterScreen,
  description,
}: Props) {
  const { t } = useTranslation();
  const { black, gray, primary } = useThemeColors();
  const styles = useStyles();
  const isDescribed = selected && Boolean(description);
  return (
    <Choice
      isChosen={selected}
      accessibilityLabel={t('accessibility:filterOption', { index: index + 1, filterScreen })}
      accessibilityHint={t('accessibility:filterOptionHint', { name: item, filterScreen })}
      onPress={() => onPressFilterResource(item)}
      style={[styles.row, isDescribed && styles.describedRow, isLastItem && styles.lastRow]}
      testID={getTestID(`${item}_filter_option`)}
    >
      <View style={styles.texts}>
        <MText
          type={selected ? 'secondaryBaseExtraBold' : 'secondaryBaseRegular'}
          color={gray[100]}
          numberOfLines={1}
          title={item}
        />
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
      {selected && <Feather name="check" size={30} color={primary[200]} />}
    </Choice>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { borderBottomWidth: 1, borderColor: colors.black[100], minHeight: 60, paddingLeft: 24, paddingRight: 21 },
  describedRow: { minHeight: 120 },
  lastRow: { borderBottomWidth: 0 },
  texts: { flex: 1 },
  description: { marginVertical: 8 },
}));
