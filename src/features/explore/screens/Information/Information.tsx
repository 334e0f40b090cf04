import { ScrollView, StyleSheet } from 'react-native';
import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { Page } from '@/ui-kit/pages/Page/Page';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';

/** Shows text, which may be HTML. The page that opens this one passes the text as a route parameter. */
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
