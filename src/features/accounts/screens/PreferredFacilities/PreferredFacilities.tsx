/*
 * Shows the preferred facilities and those still to choose as two sections of one list, under a
 * region filter. Tapping a row moves the facility to the other section by calling the hook, which
 * owns the selection and returns both lists sorted. Nothing is stored until the footer button is
 * pressed. The region drawer lies beside the list and is opened from the list's header.
 */
import { SectionList, StyleSheet } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MBottomDrawer } from '@/ui-kit/choices/MBottomDrawer/MBottomDrawer';
import { MPreferredFacilityItem } from '@/ui-kit/choices/MPreferredFacilityItem/MPreferredFacilityItem';
import { Page } from '@/ui-kit/pages/Page/Page';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yHeader, getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { RegionChoice } from './RegionChoice';
import { usePreferredFacilities } from './usePreferredFacilities';

export function PreferredFacilities() {
  const { t } = useTranslation();
  const screen = usePreferredFacilities();
  // The regions are null when there is nothing to filter by. The drawer and the dropdown are then
  // left out, and the second section gets the heading for all facilities instead of one that names
  // the region.
  const { region, regions } = screen;
  // Each section carries its own flag and press handler, so one renderItem serves both without
  // asking which list it is in. Empty sections are removed before rendering, so a heading does not
  // stand alone: with no preferred facility and five to choose, only the second section appears.
  const sections = [
    {
      isPreferred: true,
      title: t('preferredFacility:selectedFacilities').toUpperCase(),
      hint: t('accessibility:selectedFacilitiesListHint'),
      data: screen.preferred,
      onPressItem: screen.remove,
    },
    {
      isPreferred: false,
      title: regions ? t('preferredFacility:facilitiesInRegion', { region }) : t('preferredFacility:allFacilities'),
      hint: t('accessibility:facilitiesInRegionHint'),
      data: screen.facilitiesToChoose,
      onPressItem: screen.add,
    },
  ];
  // The header gets either a back or a close button, never both, because the two flags are
  // opposites. The drawer works with objects, so names are wrapped as options and unwrapped again
  // when one is pressed.
  return (
    <Page
      title={t('preferredFacility:preferredFacilities').toUpperCase()}
      header={{
        isBackContain: screen.hasBackButton,
        isCloseContain: !screen.hasBackButton,
        onPressClose: screen.close,
      }}
      footer={
        <MButton
          buttonType="large_contained"
          title={t('preferredFacility:save')}
          accessibilityHint={t('accessibility:saveButtonHint')}
          {...getDisabledProps(!screen.canSave)}
          onPress={screen.save}
        />
      }
    >
      <SectionList
        contentContainerStyle={styles.content}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={
          <RegionChoice region={region} hasRegions={Boolean(regions)} onPress={() => screen.setIsDrawerOpen(true)} />
        }
        renderItem={({ item, section }) => (
          <MPreferredFacilityItem item={item} isPreferred={section.isPreferred} onPressItem={section.onPressItem} />
        )}
        renderSectionHeader={({ section }) => (
          <LightText
            {...a11yHeader({ label: section.title, hint: section.hint })}
            type="secondaryBaseBold"
            style={styles.heading}
            title={section.title}
          />
        )}
        sections={sections.filter(({ data }) => data.length > 0)}
        stickySectionHeadersEnabled={false}
      />
      {regions ? (
        <MBottomDrawer
          accessibilityHint={t('accessibility:regionBottomDrawerHint')}
          accessibilityLabel={t('preferredFacility:filterByRegion')}
          drawerVisible={screen.isDrawerOpen}
          isSelectable
          onPressItem={({ name }) => screen.chooseRegion(name)}
          options={regions.map((name) => ({ name }))}
          optionType="region"
          selectedOption={{ name: region }}
          setDrawerVisible={screen.setIsDrawerOpen}
          testID={getTestID('region_drawer')}
        />
      ) : null}
    </Page>
  );
}

/**
 * This padding belongs to the scrolled content, so the space below the last row scrolls with the
 * list.
 */
const styles = StyleSheet.create({
  content: { ...readableWidth, paddingBottom: 24, paddingHorizontal: 24 },
  heading: { marginBottom: 4, marginTop: 24 },
});
