import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { ScrolledPage } from '@/ui-kit/pages/ScrolledPage/ScrolledPage';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { column } from '../../column';
import { useOnboarding } from './useOnboarding';
import { WelcomeHeader } from './WelcomeHeader';

export function Onboarding() {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const styles = useStyles();
  const screen = useOnboarding();
  return (
    <View style={styles.page} testID={getTestID('welcome_page_view')}>
      {screen.canGoBack ? <MBackButton onPress={screen.goBack} /> : null}
      <ScrolledPage contentContainerStyle={styles.content}>
        <WelcomeHeader cover={screen.cover} firstName={screen.firstName} picture={screen.picture} />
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
        <SafeAreaView edges={['bottom']} style={styles.buttons}>
          <MButton buttonType="contained_enabled" title={t('common:next')} onPress={screen.answerQuestions} />
          <MButton buttonType="outlined_enabled" title={t('common:maybeLater')} onPress={screen.postpone} />
        </SafeAreaView>
      </ScrolledPage>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  content: { flexGrow: 1 },
  texts: { ...column, gap: 16, padding: 24 },
  buttons: { ...column, gap: 16, marginTop: 'auto', padding: 24 },
}));
