/*
 * Draws the closing page of the onboarding: the member's avatar card, a heading with a short
 * message, and one button that leaves. Profile, image setting and exit all come from
 * useOnboardingCompleted, and nothing is saved here.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { EdgeToEdgePage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { MAvatarCard } from '@/ui-kit/pages/MAvatarCard/MAvatarCard';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { useOnboardingCompleted } from './useOnboardingCompleted';

/** Congratulates the member on having answered all of the club's questions. */
export function OnboardingCompleted() {
  const { t } = useTranslation();
  // The hook makes the hardware back key do nothing, so the footer button is the exit this page
  // offers. Where finish leads depends on how the member got here. The card's percentage is fixed
  // at 1, meaning complete, and is not calculated from the answers.
  const { profile, showCustomerImage, finish } = useOnboardingCompleted();
  return (
    <EdgeToEdgePage footer={<MButton buttonType="contained_enabled" title={t('common:okay')} onPress={finish} />}>
      <MAvatarCard
        profile={profile}
        showCustomerImage={showCustomerImage}
        percentage={1}
        disableSettings
        disableContent
      />
      <View style={styles.texts}>
        <LightText
          accessibilityRole="header"
          type="primaryXlBold"
          numberOfLines={1}
          testID={getTestID('congratulations_title')}
          textAlign="center"
          title={t('common:congratulations')}
        />
        <LightText
          type="secondaryBaseRegular"
          testID={getTestID('profile_setup_success_msg')}
          textAlign="center"
          title={t('common:youHaveSuccessfullyCompletedYourProfileSetup')}
        />
      </View>
    </EdgeToEdgePage>
  );
}

const styles = StyleSheet.create({ texts: { gap: 8, padding: 24 } });
