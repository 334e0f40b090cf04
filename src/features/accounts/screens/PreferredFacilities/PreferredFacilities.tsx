import { SectionList } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { disabledWhile } from '@/ui-kit/buttons/MButton/disabledWhile';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MBottomDrawer } from '@/ui-kit/choices/MBottomDrawer/MBottomDrawer';
import { MPreferredFacilityItem } from '@/ui-kit/choices/MPreferredFacilityItem/MPreferredFacilityItem';
import { MButtonContainer } from '@/ui-kit/pages/MButtonContainer/MButtonContainer';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLabelAndHint, getTestID } from '@/ui-kit/util/a11y';
import { column } from '@/ui-kit/util/column';
import { RegionChoice } from './RegionChoice';
import { usePreferredFacilities } from './usePreferredFacilities';

export function PreferredFacilities() {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const styles = useStyles();
  const screen = usePreferredFacilities();
  const { region, regions } = screen;
  const sections = [
    {
      isPreferred: true,
      title: t('preferredFacility:selectedFacilities').toUpperCase(),
      spoken: { label: t('accessibility:selectedFacilitiesList'), hint: t('accessibility:selectedFacilitiesListHint') },
      data: screen.preferred,
      onPressItem: screen.remove,
    },
    {
      isPreferred: false,
      title: regions ? t('preferredFacility:facilitiesInRegion', { region }) : t('preferredFacility:allFacilities'),
      spoken: {
        label: region ? t('accessibility:facilitiesInRegion', { region }) : t('accessibility:listOfAllFacilities'),
        hint: t('accessibility:facilitiesInRegionHint'),
      },
      data: screen.toChoose,
      onPressItem: screen.add,
    },
  ];
  return (
    <SafeAreaView
      edges={['top', 'bottom']}
      style={styles.page}
      {...a11yLabelAndHint({
        label: t('accessibility:preferredFacilityScreen'),
        hint: t('accessibility:preferredFacilityScreenHint'),
      })}
    >
      <MFocusAwareStatusBar />
      <PageHeader
        color="transparent"
        isBackContain={screen.hasBackButton}
        isCloseContain={!screen.hasBackButton}
        isTitleBold
        onPressBack={screen.goBack}
        onPressClose={screen.close}
        title={t('preferredFacility:preferredFacilities').toUpperCase()}
        titleFullWidth
      />
      <SectionList
        contentContainerStyle={styles.content}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={
          <RegionChoice region={region} isOffered={Boolean(regions)} onPress={() => screen.setIsDrawerOpen(true)} />
        }
        renderItem={({ item, section }) => (
          <MPreferredFacilityItem item={item} isPreferred={section.isPreferred} onPressItem={section.onPressItem} />
        )}
        renderSectionHeader={({ section }) => (
          <MText
            accessibilityRole="header"
            {...a11yLabelAndHint(section.spoken)}
            type="secondaryBaseBold"
            color={gray[100]}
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
          accessibilityLabel={t('accessibility:regionBottomDrawerLabel')}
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
      <MButtonContainer>
        <MButton
          buttonType="large_contained"
          title={t('preferredFacility:save')}
          accessibilityLabel={t('accessibility:saveButton')}
          accessibilityHint={t('accessibility:saveButtonHint')}
          {...disabledWhile(!screen.canSave)}
          onPress={screen.save}
        />
      </MButtonContainer>
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  /** The last row clears the bar that the button stands on. */
  content: { ...column, paddingBottom: 100, paddingHorizontal: 24 },
  heading: { marginBottom: 4, marginTop: 24 },
}));
