import { FlatList, View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { InfoBlock } from '../../components/InfoBlock/InfoBlock';
import { NoTexts } from '../../components/NoTexts/NoTexts';
import { useInfoDetail } from './useInfoDetail';

/** What a facility says about booking, cancelling and staying away. */
export function InfoDetail() {
  const { t } = useTranslation();
  const styles = useStyles();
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
          ItemSeparatorComponent={Line}
          keyExtractor={({ title }) => title}
          ListEmptyComponent={hasFailed ? <FailedCard onTryAgain={refresh} /> : <NoTexts />}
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

function Line() {
  return <View style={useStyles().line} />;
}

const useStyles = makeStyles((colors) => ({
  top: { height: '12%' },
  backButton: { marginTop: 16 },
  texts: { paddingHorizontal: 24 },
  text: { paddingVertical: 20 },
  line: { backgroundColor: colors.black[500], height: 2 },
}));
