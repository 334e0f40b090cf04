import { useWindowDimensions } from 'react-native';
import { PdfView } from '@/platform/pdf';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';

type Props = {
  /** A web URL or a data URL. Without it, nothing is rendered. */
  url?: string;
  /** Whether the document may be stored on the phone. */
  cache?: boolean;
};

export function MPDFView({ url, cache }: Props) {
  const { width, height } = useWindowDimensions();
  if (!url) return null;
  return <PdfView url={url} cache={cache} placeholder={<LoadingCard />} style={{ flex: 1, height, width }} />;
}
