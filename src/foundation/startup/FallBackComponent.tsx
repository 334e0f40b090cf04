import { SafeAreaView } from 'react-native-safe-area-context';
import { restartApp } from '@/platform/restart';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { makeStyles } from '../store/theme';
import { useTranslation } from '../util/translator';

/** Replaces the whole app after an error that no screen could handle. The member can restart the app from here. */
export function FallBackComponent() {
  const { t } = useTranslation('common');
  const styles = useStyles();
  return (
    <SafeAreaView style={styles.page}>
      <MListEmptyCard
        iconName="frown"
        iconSize={150}
        placeholderTitle={t('somethingWentWrong')}
        placeholderSubTitle={t('pleaseTryAgainLater')}
        isShowButton
        buttonLabel={t('restart')}
        onPressButton={restartApp}
      />
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({ page: { backgroundColor: colors.black[600], flex: 1 } }));
