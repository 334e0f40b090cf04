/*
 * Renders the search form for services as three sections, each with a filter that shows the
 * current selection and opens its own page when pressed. All state and navigation come from
 * `useServiceSelection`, so this component only maps that state to texts, enabled states and
 * handlers. `Section` is a local helper that gives the three filters the same heading and spacing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MFilterCategory } from '@/ui-kit/choices/MFilterCategory/MFilterCategory';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import type { IconName } from '@/ui-kit/pictures/Icon/Icon';
import { MLabelBlockWIcon } from '@/ui-kit/text/MLabelBlockWIcon/MLabelBlockWIcon';
import { getTestID } from '@/ui-kit/util/a11y';
import { useServiceSelection } from './useServiceSelection';

/** The search form for services. The member selects services, a facility and times of day. */
export function ServiceSelection() {
  const { t } = useTranslation();
  const screen = useServiceSelection();
  // The header closes the form with a cross instead of a back arrow, though both the name and the
  // effect of the handler are `goBack`. The search button depends on `canSearch`. The service
  // filter has its own condition, the facility filter is held back while the facility is locked,
  // and the time filter has no condition. A locked facility also dims its heading, so both the
  // label and the filter must follow `isFacilityLocked`.
  return (
    <Page
      header={{
        isBackContain: false,
        isCloseContain: true,
        onPressClose: screen.goBack,
        isFilterResetContain: true,
        reset: screen.resetFilters,
      }}
      footer={
        <MButton
          buttonType="large_contained"
          title={t('groupActivity:filterResults')}
          {...getDisabledProps(!screen.canSearch)}
          onPress={screen.search}
          testID={getTestID('filter_results_button')}
        />
      }
    >
      <PageScrollView>
        <Section icon="shopping-bag" label={t('services:selectService')}>
          <MFilterCategory
            filterType={t('services:service')}
            selectedFilter={screen.serviceTexts}
            getAllGroupActivitiesSuccess={screen.canPressServiceFilter}
            onPress={screen.openServiceFilter}
            testID={getTestID('service_filter_selector')}
          />
        </Section>
        <Section icon="map-pin" label={t('groupActivity:chooseFacility')} isDimmed={screen.isFacilityLocked}>
          <MFilterCategory
            filterType={t('groupActivity:facilities')}
            selectedFilter={screen.facilityTexts}
            getAllGroupActivitiesSuccess={!screen.isFacilityLocked}
            serviceFilterState // a press on the locked filter says why it is locked
            onPress={screen.openFacilityFilter}
            testID={getTestID('facility_filter_selector')}
          />
        </Section>
        <Section icon="user" label={t('services:selectTime')}>
          <MFilterCategory
            filterType={t('services:time')}
            selectedFilter={screen.timeTexts}
            getAllGroupActivitiesSuccess
            onPress={screen.openTimeFilter}
            testID={getTestID('time_filter_selector')}
          />
        </Section>
      </PageScrollView>
    </Page>
  );
}

type SectionProps = { icon: IconName; label: string; isDimmed?: boolean; children: ReactNode };

/**
 * Puts a heading with an icon above one filter. The label is changed to capitals here, so callers
 * pass the translated text as it is.
 */
function Section({ icon, label, isDimmed = false, children }: SectionProps) {
  // The heading uses gray 100 normally and gray 500 when dimmed. Dimming changes only the heading,
  // so the caller must disable the child itself.
  const { gray } = useThemeColors();
  return (
    <View style={styles.section}>
      <MLabelBlockWIcon
        primaryLabel={label.toUpperCase()}
        primaryColor={gray[isDimmed ? 500 : 100]}
        icon={icon}
        iconSize={22}
      />
      {children}
    </View>
  );
}

/**
 * This gap separates a heading from its filter, not one section from the next.
 */
const styles = StyleSheet.create({ section: { gap: 4 } });
