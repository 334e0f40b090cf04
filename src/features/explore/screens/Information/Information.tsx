import { ScrollView, StyleSheet } from 'react-native';
import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { Page } from '@/ui-kit/pages/Page/Page';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';

/** One text of the club, as its caller hands it over. */
export function Information() {
  const { title = '', description = '' } = useRouteParams('Information');
  return (
    <Page title={title} header={{ useFixedHeight: false, margin: 16 }}>
      <ScrollView contentContainerStyle={styles.text} tabIndex={0}>
        <MHtmlRenderComponent content={description} />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ text: { padding: 32 } });
