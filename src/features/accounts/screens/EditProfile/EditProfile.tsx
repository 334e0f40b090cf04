/*
 * Shows the member's personal data and lets them edit it on the same screen. The hook owns the
 * form and the editing mode, and its whole result is spread into the groups of fields, so they all
 * work on the same form. In reading mode the header offers an edit button. In editing mode that
 * button disappears and a footer with the save button takes its place.
 */
import { TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { ContactFields } from '@/ui-kit/fields/PersonFields/ContactFields';
import { PersonFields } from '@/ui-kit/fields/PersonFields/PersonFields';
import { PageFooter } from '@/ui-kit/pages/Page/PageFooter';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { MAvatarProfile } from '@/ui-kit/pictures/MAvatarProfile/MAvatarProfile';
import { MFirstLetterAvatar } from '@/ui-kit/pictures/MFirstLetterAvatar/MFirstLetterAvatar';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { IdentityFields } from './IdentityFields';
import { useEditProfile } from './useEditProfile';

/**
 * The height without the status bar. With a top inset of 47 the header becomes 44 + 47 = 91 high,
 * of which 47 are padding, so 44 remain for the buttons.
 */
const HEADER_HEIGHT = 44;
/**
 * Shared by the picture and the letter that replaces it, so that the layout is the same with and
 * without a picture. Half of it, 90, is the corner radius that makes the picture round.
 */
const PORTRAIT_SIZE = 180;
/**
 * Created once, so both groups of fields get the same object in every render.
 */
const testIDs = {
  firstName: getTestID('firstNameInput'),
  lastName: getTestID('lastNameInput'),
  careOf: getTestID('careOfInput'),
};

export function EditProfile() {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  // The frame only handles the bottom edge, so the header has to add the top inset itself.
  const { top } = useSafeAreaInsets();
  const styles = useStyles();
  const screen = useEditProfile();
  // The profile is used here only for the portrait and may still be missing, in which case the
  // avatar gets no text. The fields take their data from the hook's result.
  const { isEditing, profile } = screen;
  // Saving is disabled while the personal number is being checked, because the form's rules depend
  // on the result of that check. The phone number is displayed without its leading zeros, as it
  // follows a calling code: "0012" becomes "12", and "0" becomes an empty text. The value in the
  // form keeps its zeros. Each notice serves as its own key, so the list must not contain
  // duplicates.
  return (
    <PageFrame edges={['bottom']}>
      <View style={[styles.header, { height: HEADER_HEIGHT + top, paddingTop: top }]}>
        <MBackButton onPress={screen.goBack} />
        {isEditing ? null : (
          <TouchableOpacity
            {...a11yButton({ label: t('personalData:editButton'), hint: t('personalData:editUser') })}
            onPress={screen.startEditing}
            style={styles.editButton}
            testID={getTestID('editUserPersonalData')}
          >
            <MText
              accessible={false}
              type="secondaryBaseBold"
              color={primary[100]}
              title={t('personalData:editButton')}
            />
          </TouchableOpacity>
        )}
      </View>
      <PageScrollView testID={getTestID('confirm_page_scroll_view')}>
        <LightText accessibilityRole="header" type="primaryMdBoldUpper" title={t('common:personalData')} />
        <View style={styles.portrait}>
          {profile?.profileImage?.imageUrl ? (
            <MAvatarProfile
              containerStyle={styles.picture}
              imageUri={profile.profileImage.imageUrl}
              name={profile.firstName}
              resizeMode="cover"
              showCustomerImage
            />
          ) : (
            <MFirstLetterAvatar size={PORTRAIT_SIZE} text={profile?.firstName} />
          )}
        </View>
        <IdentityFields {...screen} />
        {screen.notices.length > 0 ? (
          <View style={styles.notices}>
            {screen.notices.map((notice) => (
              <MText key={notice} type="secondarySmRegular" color={primary[100]} title={t(notice).trim()} />
            ))}
          </View>
        ) : null}
        <PersonFields {...screen} testIDs={testIDs} />
        <ContactFields {...screen} displayedPhone={screen.form.values.phone.replace(/^0+/, '')} testIDs={testIDs} />
      </PageScrollView>
      {isEditing ? (
        <PageFooter>
          <MButton
            buttonType="large_contained"
            title={t('personalData:save')}
            {...getDisabledProps(screen.identity.isChecking)}
            onPress={screen.form.submit}
          />
        </PageFooter>
      ) : null}
    </PageFrame>
  );
}

/**
 * The notices have a negative margin that widens their background by 24 on each side, and an equal
 * padding that moves the text back in line with the rest of the page. Change both together.
 */
const useStyles = makeStyles((colors) => ({
  header: { alignItems: 'flex-end', marginTop: 8, paddingHorizontal: 24 },
  /** Aligned with the back button. The padding makes it easier to press. */
  editButton: { marginHorizontal: -10, marginTop: -6, padding: 10 },
  portrait: { alignItems: 'center' },
  picture: { borderRadius: PORTRAIT_SIZE / 2, height: PORTRAIT_SIZE, width: PORTRAIT_SIZE },
  notices: {
    backgroundColor: colors.primary[600],
    gap: 8,
    marginHorizontal: -24,
    paddingHorizontal: 24,
    paddingVertical: 12,
  },
}));
