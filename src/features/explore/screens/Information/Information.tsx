import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';

/** One text of the club, as its caller hands it over. */
export function Information() {
  const { title = '', description = '' } = useRouteParams('Information');
  const { goBack } = useAppNavigation();
  const { transparent } = useThemeColors();
  const styles = useStyles();
  return (
    <SafeAreaView style={styles.page}>
      <MFocusAwareStatusBar />
      <PageHeader
        title={title}
        isTitleBold
        titleFullWidth
        titleNumberOfLines={2}
        useFixedHeight={false}
        color={transparent}
        margin={16}
        isBackContain
        onPressBack={goBack}
      />
      <ScrollView contentContainerStyle={styles.text} tabIndex={0}>
        <MHtmlRenderComponent content={description} />
      </ScrollView>
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  text: { padding: 32 },
}));
