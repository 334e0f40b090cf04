/*
 * Draws the welcome page from the values and handlers that useOnboarding returns. The header shows
 * the cover, name and picture, two centred texts follow, and the footer offers two ways on, to the
 * questions or out of the onboarding. The component keeps no state, so what a button does is
 * decided in the hook.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { EdgeToEdgePage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { useOnboarding } from './useOnboarding';
import { WelcomeHeader } from './WelcomeHeader';

/** Welcomes a new member, and offers to ask them the club's questions. */
export function Onboarding() {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  // Calling the hook also starts loading the questions and takes over the hardware back key, so
  // mounting this page does more than draw it. The back button is left out when there is no page
  // to go back to.
  const screen = useOnboarding();
  return (
    <EdgeToEdgePage
      testID={getTestID('welcome_page_view')}
      footer={
        <>
          <MButton buttonType="contained_enabled" title={t('common:next')} onPress={screen.answerQuestions} />
          <MButton buttonType="outlined_enabled" title={t('common:maybeLater')} onPress={screen.postpone} />
        </>
      }
    >
      {screen.canGoBack ? <MBackButton onPress={screen.goBack} /> : null}
      <WelcomeHeader cover={screen.cover} firstName={screen.firstName} pictureUrl={screen.pictureUrl} />
      <View style={styles.texts}>
        <MText
          type="secondaryBaseRegular"
          color={gray[400]}
          textAlign="center"
          testID={getTestID('welcome_detail_title')}
          title={t('common:onboardingDescription')}
        />
        <MText
          type="secondaryBaseRegular"
          color={gray[400]}
          textAlign="center"
          testID={getTestID('question_title')}
          title={t('common:howAboutAnsweringAFewQuestions')}
        />
      </View>
    </EdgeToEdgePage>
  );
}

/**
 * The shared width comes first in the spread, so gap and padding win over equal keys in it.
 */
const styles = StyleSheet.create({ texts: { ...readableWidth, gap: 16, padding: 24 } });
