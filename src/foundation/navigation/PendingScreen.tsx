/*
 * Displays the name of the current route, so one component can be registered under many routes and
 * still show which one was opened. The name is also part of the test ID.
 */
import { useRoute } from '@react-navigation/native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { makeStyles } from '../store/theme';
import { useTranslation } from '../util/translator';
import { useAppNavigation } from './useAppNavigation';

/** Stands in for every screen that is still to be built. */
export function PendingScreen() {
  const { t } = useTranslation();
  const { name } = useRoute();
  // On the first screen there is nothing to return to, so the close button is left out.
  const { canGoBack, goBack } = useAppNavigation();
  const styles = useStyles();
  return (
    <SafeAreaView style={styles.page} testID={`pending ${name}`}>
      <LightText type="primaryMdBoldUpper" title={name} />
      {canGoBack() && <MButton buttonType="contained_enabled" title={t('common:close')} onPress={goBack} />}
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { alignItems: 'center', backgroundColor: colors.black[600], flex: 1, gap: 24, justifyContent: 'center' },
}));
