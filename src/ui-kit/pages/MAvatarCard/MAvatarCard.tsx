/*
 * Lays a member's picture, texts and settings button over `HeaderGradient`, in a card whose height
 * is a share of the screen's. The card keeps no state: what it shows follows from `profile` and
 * the flags. A profile image takes precedence over the avatar made from the first name, and both
 * get the same `percentage`. Guest mode swaps the name and number for fixed ones, centres the
 * content and removes the settings button.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { hasNotch } from '@/platform/deviceInfo';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MAvatar } from '@/ui-kit/pictures/MAvatar/MAvatar';
import { MAvatarContent } from '@/ui-kit/pictures/MAvatarContent/MAvatarContent';
import { MFirstLetterAvatar } from '@/ui-kit/pictures/MFirstLetterAvatar/MFirstLetterAvatar';
import { getName } from '@/ui-kit/rules/customerTexts';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';
import { getScreenHeight, initialWindowSize } from '@/ui-kit/util/screen';
import { HeaderGradient } from '../HeaderGradient/HeaderGradient';

/**
 * Any field may be missing, since the card falls back to an empty profile. A missing or empty
 * `imageUrl` leads to the first-letter avatar.
 */
type Profile = {
  firstName?: string | null;
  lastName?: string | null;
  customerNumber?: string;
  profileImage?: { imageUrl?: string } | null;
};
type Props = {
  profile?: Profile;
  showCustomerImage?: boolean;
  /** Shows an example member, because nobody is logged in. */
  isGuestMode?: boolean;
  /** From 0 to 1: how far the ring around the picture is filled. */
  percentage?: number;
  /** Hides the settings button. */
  disableSettings?: boolean;
  /** Hides the name and the member number. */
  disableContent?: boolean;
  /**
   * Not needed if `isGuestMode` or `disableSettings` is set, because either of them removes the
   * button.
   */
  onPressSettings?: () => void;
};

/**
 * On a screen 800 high, the card is 0.35 * 800 = 280 high, including the top inset.
 */
const SCREEN_HEIGHT_SHARE = 0.35;
/**
 * Calculated once, when the module loads, so it doesn't follow later changes of the window size. A
 * width of 360 gives 360 * 7 / 12 = 210.
 */
const CONTENT_HEIGHT = (initialWindowSize.width * 7) / 12;
/**
 * Added to the content's height on devices without a notch, for example 210 + 14 = 224. The
 * style's `maxHeight` still limits the result.
 */
const EXTRA_HEIGHT_WITHOUT_NOTCH = 14;
const EXAMPLE_MEMBER = { name: 'Robin Lindberg', memberNumber: '1234' };

/** The header of a member's own pages, with their picture, name and member number. A ring around the picture shows how
 * much of the profile is filled in. */
export function MAvatarCard({
  profile = {},
  showCustomerImage,
  isGuestMode = false,
  percentage = 0,
  disableSettings = false,
  disableContent = false,
  onPressSettings,
}: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const { top } = useSafeAreaInsets();
  const { firstName, customerNumber = '', profileImage } = profile;
  // Only the texts are replaced in guest mode. The picture is still chosen from `profile`.
  const member = isGuestMode ? EXAMPLE_MEMBER : { name: getName(profile), memberNumber: customerNumber };
  return (
    <View style={[styles.card, { height: SCREEN_HEIGHT_SHARE * getScreenHeight(), paddingTop: top }]}>
      <HeaderGradient />
      <View
        style={[
          styles.content,
          { height: CONTENT_HEIGHT + (hasNotch() ? 0 : EXTRA_HEIGHT_WITHOUT_NOTCH) },
          isGuestMode && styles.guest,
        ]}
        testID={t('accessibility:profileHeaderImage')}
      >
        {isGuestMode || disableSettings ? null : (
          <TouchableOpacity
            {...a11yButton({ label: t('common:settings'), hint: t('accessibility:settingsBtnHint') })}
            onPress={onPressSettings}
            style={styles.settings}
            testID={getTestID('settings_btn')}
          >
            <Icon name="settings" size={22} color={gray[100]} />
          </TouchableOpacity>
        )}
        <View testID={getTestID('profile_avatar')}>
          {profileImage?.imageUrl ? (
            <MAvatar
              name={firstName}
              percentage={percentage}
              imageUri={profileImage.imageUrl}
              showCustomerImage={showCustomerImage}
              resizeMode="cover"
            />
          ) : (
            <MFirstLetterAvatar text={firstName} percentage={percentage} />
          )}
        </View>
        {disableContent ? null : (
          <MAvatarContent name={member.name} memberNumber={member.memberNumber} containerStyle={styles.name} />
        )}
      </View>
    </View>
  );
}

/**
 * `overflow` must stay hidden, because the gradient starts above the card. `guest` comes after
 * `content` in the style array, so its `justifyContent` wins. The settings button is positioned
 * absolutely to keep the avatar centred, and its `zIndex` holds it above the avatar, which is
 * rendered later.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  content: { alignItems: 'center', gap: 8, justifyContent: 'flex-end', maxHeight: '93%', paddingHorizontal: 24 },
  guest: { justifyContent: 'center' },
  settings: { ...extendTouchArea(11, 11), position: 'absolute', right: 24, top: 16, zIndex: 1 },
  name: { alignItems: 'center', maxWidth: '100%' },
});
