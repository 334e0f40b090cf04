import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MAvatarCard } from '@/ui-kit/pages/MAvatarCard/MAvatarCard';
import { ScrolledPage } from '@/ui-kit/pages/ScrolledPage/ScrolledPage';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { column } from '../../column';
import { useOnboardingCompleted } from './useOnboardingCompleted';

export function OnboardingCompleted() {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const styles = useStyles();
  const { profile, showCustomerImage, finish } = useOnboardingCompleted();
  return (
    <View style={styles.page}>
      <ScrolledPage>
        <MAvatarCard
          profile={profile}
          showCustomerImage={showCustomerImage}
          percentage={1}
          disableSettings
          disableContent
        />
        <View style={styles.texts}>
          <MText
            type="primaryXlBold"
            color={gray[100]}
            numberOfLines={1}
            testID={getTestID('congratulations_title')}
            textAlign="center"
            title={t('common:congratulations')}
          />
          <MText
            type="secondaryBaseRegular"
            color={gray[100]}
            testID={getTestID('profile_setup_success_msg')}
            textAlign="center"
            title={t('common:youHaveSuccessfullyCompletedYourProfileSetup')}
          />
        </View>
      </ScrolledPage>
      <SafeAreaView edges={['bottom']} style={styles.button}>
        <MButton buttonType="contained_enabled" title={t('common:okay')} onPress={finish} />
      </SafeAreaView>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  texts: { gap: 8, padding: 24 },
  button: { ...column, padding: 24 },
}));
