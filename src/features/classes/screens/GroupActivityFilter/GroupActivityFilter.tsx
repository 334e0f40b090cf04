/*
 * Shows one row for each filter of the schedule and a button that opens the results. The values
 * and actions come from `useGroupActivityFilter`, so nothing is stored in the component itself. A
 * row shows the selected names or a placeholder, and the class and instructor rows first give way
 * to a status text if they have no options. `canPress` and that status work together: a row that
 * is still loading or has nothing to offer is disabled, while a failed one invites the member to
 * press it again.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MFilterCategory } from '@/ui-kit/choices/MFilterCategory/MFilterCategory';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import type { IconName } from '@/ui-kit/pictures/Icon/Icon';
import { MLabelBlockWIcon } from '@/ui-kit/text/MLabelBlockWIcon/MLabelBlockWIcon';
import { getTestID } from '@/ui-kit/util/a11y';
import type { FilterList } from './useFilterLists';
import { useGroupActivityFilter } from './useGroupActivityFilter';

/** A filter whose options failed to load stays enabled, because a press loads them again. */
const canPress = ({ options, hasFailed }: FilterList) => options.length > 0 || hasFailed;

/** Lets the member filter the schedule by facility, class, instructor and date. */
export function GroupActivityFilter() {
  const { t } = useTranslation();
  const filter = useGroupActivityFilter();
  // The result has at least one entry: with no names selected, the translated placeholder becomes
  // the only one.
  const getNamesOrPlaceholder = (names: string[], placeholder: TranslationKey) =>
    names.length > 0 ? names : [t(placeholder)];
  /** Says why a filter has no options. Returns null if it has some. */
  const getListStatus = ({ options, isLoading, hasFailed }: FilterList, emptyText: TranslationKey) => {
    // The order matters. With 0 options after a failure, the row shows the error with the request
    // to try again, and `canPress` keeps it enabled so that the press can reload. `getFilterList`
    // reports a failure or a running load only for an empty list, so a list with 12 options passes
    // both checks and reaches the last line.
    if (hasFailed) return [`${t('errors:SOMETHING_WENT_WRONG')} ${t('common:tryAgain')}`];
    // Must come before the count of options. Otherwise a list that is still on its way would be
    // announced as having none.
    if (isLoading) return [t('common:loading')];
    // Null, not an empty array, makes the `??` at the call site go on to the selected names. An
    // empty array would count as a value and leave the row without text.
    return options.length > 0 ? null : [t(emptyText)];
  };
  return (
    <Page
      title={t('groupActivity:filter').toUpperCase()}
      header={{ isBackContain: false, isCloseContain: true, onPressClose: filter.close }}
      footer={
        <MButton
          buttonType="large_contained"
          title={t('groupActivity:filterResults').toUpperCase()}
          accessibilityHint={t('accessibility:filterResultsButtonHint')}
          {...getDisabledProps(!filter.canShowResults)}
          onPress={filter.showResults}
          testID={getTestID('filter_results_button')}
        />
      }
    >
      <PageScrollView>
        <Category
          label="groupActivity:chooseFacility"
          icon="map-pin"
          filterType={t('groupActivity:facilities')}
          selectedFilter={getNamesOrPlaceholder(filter.facilities, 'groupActivity:select')}
          onPress={filter.editFacilities}
          testID={getTestID('facility_filter_selector')}
        />
        <Category
          label="groupActivity:searchClass"
          icon="calendar"
          filterType={t('groupActivity:groupClasses')}
          selectedFilter={
            getListStatus(filter.classList, 'groupActivity:noClassesAvailable') ??
            getNamesOrPlaceholder(filter.classes, 'groupActivity:selectYourClasses')
          }
          disabled={!canPress(filter.classList)}
          onPress={filter.editClasses}
          testID={getTestID('group_classes_filter_selector')}
        />
        {filter.hasInstructorFilter ? (
          <Category
            label="groupActivity:selectInstructor"
            icon="user"
            filterType={t('groupActivity:instructors')}
            selectedFilter={
              getListStatus(filter.instructorList, 'groupActivity:noInstructorsFound') ??
              getNamesOrPlaceholder(filter.instructors, 'groupActivity:selectYourInstructors')
            }
            disabled={!canPress(filter.instructorList)}
            onPress={filter.editInstructors}
            testID={getTestID('instructors_filter_selector')}
          />
        ) : null}
        <Category
          label="groupActivity:selectDate"
          icon="calendar"
          filterType={t('groupActivity:date')}
          isDateRangeType
          selectedDateRange={filter.dates ?? undefined}
          onPress={filter.editDates}
          testID={getTestID('date_filter_selector')}
        />
      </PageScrollView>
    </Page>
  );
}

/**
 * Takes the props of `MFilterCategory` and adds what the heading needs. `label` is a translation
 * key and not a finished text, because `Category` translates it itself.
 */
type CategoryProps = ComponentProps<typeof MFilterCategory> & { label: TranslationKey; icon: IconName };

/** One filter with its heading. A press opens the page where the member changes it. `MFilterCategory` is greyed out
 * unless `getAllGroupActivitiesSuccess` is true. */
function Category({ label, icon, disabled = false, ...category }: CategoryProps) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  return (
    <View style={styles.category}>
      <MLabelBlockWIcon primaryLabel={t(label).toUpperCase()} primaryColor={gray[100]} icon={icon} iconSize={22} />
      <MFilterCategory {...category} disabled={disabled} getAllGroupActivitiesSuccess={!disabled} />
    </View>
  );
}

const styles = StyleSheet.create({ category: { gap: 4 } });
