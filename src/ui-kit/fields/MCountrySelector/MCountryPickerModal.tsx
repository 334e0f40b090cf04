/*
 * Shows the countries in a bottom sheet that is half as high as the screen, and narrows them down
 * while the member types. The modal holds no state: the parent controls `isOpen`, and the search
 * text lives in the list inside the sheet. Each change of that text renders the list again with
 * the new matches. A press on a row passes the whole country entry up through `onSelect` and does
 * nothing else, so the parent has to close the sheet itself.
 */
import { useState } from 'react';
import { FlatList, TextInput, TouchableOpacity, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import { BottomSheet } from '@/ui-kit/dialogs/BottomSheet/BottomSheet';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yTextInput, getTestID } from '@/ui-kit/util/a11y';
import { noOutline } from '@/ui-kit/util/noOutline';
import { getScreenHeight } from '@/ui-kit/util/screen';
import { CountryFlag } from './CountryFlag';
import { searchCountries } from './searchCountries';

type ListProps = {
  /**
   * Comes from the modal, which uses the same text as the sheet's accessibility label, so that the
   * heading and the label can't differ.
   */
  title: string;
  /**
   * Changes the title and what the rows show, but not the search, which goes by country name in
   * both cases.
   */
  isCallingCode: boolean;
  onSelect: (country: CountryEntry) => void;
};

type Props = Omit<ListProps, 'title'> & { isOpen: boolean; onClose: () => void };

/**
 * Used both for the height of a row and for the offsets in `getItemLayout`, so the two stay equal.
 * Row 10 starts at 440, for example. The sum has no room for a gap between rows or a padding above
 * the first one; adding either to the styles means adding it to the offset too.
 */
const ROW_HEIGHT = 44;

/** A sheet with a searchable list, in which the member selects a country or its calling code. */
export function MCountryPickerModal({ isOpen, onClose, ...listProps }: Props) {
  const { t } = useTranslation();
  const title = t(listProps.isCallingCode ? 'common:chooseCallingCode' : 'common:chooseCountry');
  return (
    <BottomSheet
      accessibilityLabel={title}
      isOpen={isOpen}
      onRequestClose={onClose}
      style={{ height: getScreenHeight() / 2 }}
      testID={getTestID('country_picker_modal')}
    >
      <CountryList {...listProps} title={title} />
    </BottomSheet>
  );
}

/** A separate component, so that the search text is reset each time the sheet opens. */
function CountryList({ title, isCallingCode, onSelect }: ListProps) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const styles = useStyles();
  const [searchText, setSearchText] = useState('');
  // The search runs on each render, and an empty text matches every country, so the list is full
  // at first. `keyboardShouldPersistTaps` lets the first tap on a row select it while the keyboard
  // is still open; by default that tap would just close the keyboard. The country code serves as
  // key, because calling codes can be shared by several countries.
  return (
    <View style={styles.body} testID={getTestID('country_picker_modal_view')}>
      <LightText
        accessibilityRole="header"
        type="secondaryBaseRegular"
        testID={getTestID('choose_country')}
        title={title}
      />
      <View style={styles.search}>
        <Icon name="search-bold" size={20} color={gray[100]} />
        <TextInput
          allowFontScaling={false}
          {...a11yTextInput({ label: t('common:searchByCountryName') })}
          autoCorrect={false}
          cursorColor={gray[100]}
          onChangeText={setSearchText}
          placeholder={t('common:searchByCountryName')}
          placeholderTextColor={gray[100]}
          style={styles.searchText}
          testID={getTestID('country_picker_modal_search_input')}
          value={searchText}
        />
      </View>
      <FlatList
        contentContainerStyle={styles.rows}
        data={searchCountries(searchText)}
        getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT })}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ code }) => code}
        renderItem={({ item }) => <CountryRow country={item} isCallingCode={isCallingCode} onPress={onSelect} />}
        role="menu"
        windowSize={5}
      />
    </View>
  );
}

type RowProps = { country: CountryEntry; isCallingCode: boolean; onPress: (country: CountryEntry) => void };

function CountryRow({ country, isCallingCode, onPress }: RowProps) {
  const styles = useStyles();
  // For Denmark this is "+45" or "Denmark". It also ends up in the test IDs of the row and its
  // text.
  const text = isCallingCode ? country.callingCode : country.region;
  // A calling code alone doesn't tell a screen reader user which country the row stands for, so
  // the label becomes "Denmark +45". The button carries that label, and the text inside isn't
  // accessible on its own, so the code isn't announced twice.
  return (
    <TouchableOpacity
      accessibilityLabel={isCallingCode ? `${country.region} ${text}` : text}
      accessibilityRole="menuitem"
      onPress={() => onPress(country)}
      style={styles.row}
      testID={getTestID(text)}
    >
      <CountryFlag country={country} />
      <LightText
        accessible={false}
        type="secondaryBaseRegular"
        numberOfLines={1}
        style={styles.name}
        testID={getTestID(`${text}_text`)}
        title={text}
      />
    </TouchableOpacity>
  );
}

/**
 * `minWidth: 0` matters on the web, where a flex item otherwise refuses to shrink below its
 * content's minimum width and could push past the edge of the search bar.
 */
const useStyles = makeStyles((colors, fonts) => ({
  body: { flexShrink: 1, gap: 12, paddingHorizontal: 20, width: '100%' },
  search: {
    alignItems: 'center',
    backgroundColor: colors.gray[200],
    borderRadius: 2,
    flexDirection: 'row',
    gap: 8,
    height: 44,
    paddingHorizontal: 16,
  },
  searchText: {
    ...noOutline,
    color: colors.gray[100],
    flex: 1,
    fontFamily: fonts.secondaryRegular,
    fontSize: 16,
    height: '100%',
    minWidth: 0,
  },
  rows: { paddingBottom: 24 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 10, height: ROW_HEIGHT },
  name: { flex: 1 },
}));
