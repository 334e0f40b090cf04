/*
 * Draws the page for the person's details around the form of usePersonalDataForm, which receives
 * the props unchanged. The shared PersonFields and ContactFields draw the inputs from one common
 * set of props, while this page adds the title, the notice for a locked gender and the footer.
 * Next calls the form's submit and is not disabled here, so submit has to cope with incomplete
 * entries.
 */
import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { ContactFields } from '@/ui-kit/fields/PersonFields/ContactFields';
import { PersonFields } from '@/ui-kit/fields/PersonFields/PersonFields';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { MText } from '@/ui-kit/text/MText/MText';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { getTestID } from '@/ui-kit/util/a11y';
import { KEYBOARD_BAR_ID, StepFooter } from '../../components/StepFooter/StepFooter';
import { usePersonalDataForm } from './usePersonalDataForm';

const testIDs = {
  firstName: getTestID('first_name_text_input'),
  lastName: getTestID('last_name_text_input'),
  street: getTestID('address_text_input'),
  careOf: getTestID('c/o_text_input'),
  postalCode: getTestID('postal_code_text_input'),
  city: getTestID('city_text_input'),
  phone: getTestID('phone_number_text_input'),
};

/** The second page of the personal data. It asks for the gender, name, address and phone number. */
export function MPersonalDataForm(props: Parameters<typeof usePersonalDataForm>[0]) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const styles = useStyles();
  const page = usePersonalDataForm(props);
  const scrollView = useRef<ScrollView>(null);
  /** Takes the place of an input in the form, because the gender buttons can't take the focus. When the form focuses it,
   * the page scrolls up to the buttons. */
  const sexFocusTarget = { focus: () => scrollView.current?.scrollTo({ y: 0 }) };
  // Both groups of fields get the hook's whole result. The test IDs and the keyboard bar come
  // after the spread, so they would win over entries of the same name in page.
  const fields = { ...page, testIDs, inputAccessoryViewID: KEYBOARD_BAR_ID };
  // The callback in the title's ref registers the scroll target as the input for the gender. It is
  // a new function on each render, so React runs it again and the form gets the current target.
  return (
    <>
      <PageScrollView ref={scrollView} testID={getTestID('personal_data_form')}>
        <View ref={() => page.form.field('sex').ref(sexFocusTarget)}>
          <SectionTitle title={t('personalData:yourPersonalData')} />
        </View>
        {page.isLocked('sex') ? (
          <View style={styles.notice}>
            <MText type="secondarySmRegular" color={primary[100]} title={t('personalData:singleBannerForGender')} />
          </View>
        ) : null}
        <PersonFields {...fields} />
        <ContactFields {...fields} />
      </PageScrollView>
      <StepFooter keyboardBarId={KEYBOARD_BAR_ID} onPressNext={page.form.submit} />
    </>
  );
}

/**
 * The negative margin and the padding cancel each other out: the background grows by 24 on both
 * sides, while the text stays in line with the rest of the page.
 */
const useStyles = makeStyles((colors) => ({
  notice: { backgroundColor: colors.primary[600], marginHorizontal: -24, paddingHorizontal: 24, paddingVertical: 12 },
}));
