import { TouchableOpacity, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { fade } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { type DateRange, toIsoDate } from '@/ui-kit/dates/MCalendar/dateRange';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MText } from '@/ui-kit/text/MText/MText';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';

type Props = {
  filterType?: string;
  /** The names of the selected options, or a placeholder as the only entry. */
  selectedFilter?: string[];
  onPress?: () => void;
  /** Despite its name, whether the member can use the filter. If not, the row is greyed out and disabled. */
  getAllGroupActivitiesSuccess?: boolean;
  /** Lets the member press the row even if `getAllGroupActivitiesSuccess` is false. */
  serviceFilterState?: boolean;
  primaryTextType?: MTextType;
  secondaryTextType?: MTextType;
  disabled?: boolean;
  isDateRangeType?: boolean;
  selectedDateRange?: DateRange;
  testID?: string;
};

/** If nothing is selected, `selectedFilter` contains one of these texts, which is then greyed out. */
const placeholders: TranslationKey[] = [
  'groupActivity:selectYourClasses',
  'groupActivity:selectYourInstructors',
  'groupActivity:select',
  'services:noServicesAvailable',
];
const SEPARATOR = ' , ';

/** A row with the name of a filter and what is selected in it. A press opens the filter's own page. */
export function MFilterCategory({
  filterType,
  selectedFilter,
  onPress,
  getAllGroupActivitiesSuccess: isAvailable = false,
  serviceFilterState: isAlwaysPressable = false,
  primaryTextType = 'secondaryLgRegular',
  secondaryTextType = 'secondaryBaseExtraBold',
  disabled = false,
  isDateRangeType = false,
  selectedDateRange,
  testID,
}: Props) {
  const { t } = useTranslation();
  const { gray, primary } = useThemeColors();
  const { getDateRangeWithMonthAndYear } = useDateTimeHelper();
  const styles = useStyles();
  const { start, end } = selectedDateRange ?? {};
  const isActive = isAvailable && !disabled;
  const canPress = !disabled && (isAlwaysPressable || isAvailable);
  const isPlaceholder = placeholders.some((key) => t(key) === selectedFilter?.[0]);

  const selectedOptions = selectedFilter?.join(SEPARATOR);
  const visibleText = isDateRangeType
    ? getDateRangeWithMonthAndYear(start, toIsoDate(start) === toIsoDate(end) ? undefined : end)
    : selectedOptions;
  /** Part of the hint for screen readers. On the screen, a range of dates has another format. */
  const hintText = isDateRangeType ? `${start ?? ''} - ${end ?? ''}` : selectedOptions;

  const getSelectionColor = () => {
    if (disabled) return gray[100];
    return isAvailable && !isPlaceholder ? primary[200] : gray[500];
  };

  return (
    <View testID={getTestID('filter_category_wrapper')}>
      <TouchableOpacity
        {...a11yButton({
          label: [filterType, visibleText].filter(Boolean).join(' '),
          hint: t('accessibility:filterHint', { selected: hintText ?? '', filterType: filterType ?? '' }),
        })}
        disabled={!canPress}
        onPress={onPress}
        style={styles.row}
        testID={testID ?? `${filterType ?? ''}_${t('accessibility:filterLabel', { filterType: filterType ?? 'Test' })}`}
      >
        <View style={styles.heading}>
          <MText
            type={primaryTextType}
            color={isActive ? gray[100] : gray[500]}
            style={styles.name}
            title={filterType}
          />
          <Icon name="chevron-right" size={20} color={isActive ? primary[200] : gray[500]} />
        </View>
        {selectedFilter && (
          <MText
            type={isPlaceholder ? 'secondaryBaseRegular' : secondaryTextType}
            color={getSelectionColor()}
            numberOfLines={1}
            testID={getTestID('selected_options')}
            title={selectedOptions}
          />
        )}
        {isDateRangeType && (
          <MText
            type={secondaryTextType}
            color={disabled ? gray[100] : primary[200]}
            numberOfLines={1}
            title={visibleText}
          />
        )}
      </TouchableOpacity>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    backgroundColor: fade(colors.gray[200], 0.5),
    borderColor: colors.gray[200],
    borderWidth: 1,
    gap: 4,
    height: 87,
    overflow: 'hidden',
    paddingHorizontal: 24,
    paddingTop: 18,
  },
  heading: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  name: { flex: 1 },
}));
