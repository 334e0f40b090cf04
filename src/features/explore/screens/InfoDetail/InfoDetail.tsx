/*
 * Shows the texts that `useInfoDetail` loads, as a list with lines between them. The back button
 * stands outside the loading switch, so the member can leave during a load or after a failure.
 * Once loading ends, the list covers the remaining cases itself: rows, an error card or a notice
 * that there are no texts.
 */
import { FlatList, View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { InfoBlock } from '../../components/InfoBlock/InfoBlock';
import { NoTexts } from '../../components/NoTexts/NoTexts';
import { useInfoDetail } from './useInfoDetail';

/** Shows a facility's rules for booking, cancellation, waiting lists and no-shows. */
export function InfoDetail() {
  const { t } = useTranslation();
  const styles = useStyles();
  // `texts` stays empty until a load has succeeded, so a failed first load leads to the list's
  // empty state, where `hasFailed` picks the error card. Pulling down and trying again both call
  // `refresh`.
  const { isLoading, hasFailed, texts, refresh, goBack } = useInfoDetail();
  return (
    <PageFrame edges={['bottom']}>
      <View style={styles.top}>
        <View style={styles.backButton}>
          <MBackButton onPress={goBack} />
        </View>
      </View>
      {isLoading ? (
        <LoadingCard text={t('common:fetchingInformation')} />
      ) : (
        <FlatList
          contentContainerStyle={styles.texts}
          data={texts}
          ItemSeparatorComponent={Separator}
          keyExtractor={({ title }) => title}
          ListEmptyComponent={hasFailed ? <LoadErrorCard onTryAgain={refresh} /> : <NoTexts />}
          refreshControl={<PullToRefresh refreshing={false} onRefresh={refresh} />}
          renderItem={({ item }) => (
            <View style={styles.text}>
              <InfoBlock {...item} />
            </View>
          )}
          tabIndex={0}
        />
      )}
    </PageFrame>
  );
}

/**
 * `FlatList` puts this between rows, not before the first or after the last, so a single text has
 * no line. Defined outside `InfoDetail` to stay the same component across renders; otherwise the
 * lines would be remounted each time.
 */
function Separator() {
  return <View style={useStyles().line} />;
}

const useStyles = makeStyles((colors) => ({
  top: { height: '12%' },
  backButton: { marginTop: 16 },
  texts: { paddingHorizontal: 24 },
  text: { paddingVertical: 20 },
  line: { backgroundColor: colors.black[500], height: 2 },
}));
