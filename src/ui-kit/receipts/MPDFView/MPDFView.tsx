import { useWindowDimensions } from 'react-native';
import { PdfView } from '@/platform/pdf';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';

type Props = {
  /** A data address or a web address; nothing shows without one. */
  url?: string;
  /** Whether the document may stay on the device. */
  cache?: boolean;
};

export function MPDFView({ url, cache }: Props) {
  const { width, height } = useWindowDimensions();
  if (!url) return null;
  return <PdfView url={url} cache={cache} placeholder={<LoadingCard />} style={{ flex: 1, height, width }} />;
}
