import { FlatList, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { InfoBlock } from '../../components/InfoBlock/InfoBlock';
import { useInfoDetail } from './useInfoDetail';

/** What a facility says about booking, cancelling and staying away. */
export function InfoDetail() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isLoading, texts, refresh, goBack } = useInfoDetail();
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <MFocusAwareStatusBar />
      {isLoading ? (
        <MListEmptyCard placeholderTitle={t('common:fetchingInformation')} iconName="loader" iconSize={80} isRotating />
      ) : (
        <>
          <View style={styles.top}>
            <View style={styles.backButton}>
              <MBackButton onPress={goBack} />
            </View>
          </View>
          <FlatList
            contentContainerStyle={styles.texts}
            data={texts}
            ItemSeparatorComponent={Line}
            keyExtractor={({ title }) => title}
            refreshControl={<PullToRefresh refreshing={false} onRefresh={refresh} />}
            renderItem={({ item }) => (
              <View style={styles.text}>
                <InfoBlock {...item} />
              </View>
            )}
            tabIndex={0}
          />
        </>
      )}
    </SafeAreaView>
  );
}

function Line() {
  return <View style={useStyles().line} />;
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  top: { height: '12%' },
  backButton: { marginTop: 16 },
  texts: { paddingHorizontal: 24 },
  text: { paddingVertical: 20 },
  line: { backgroundColor: colors.black[500], height: 2 },
}));
