import { useEffect, useState } from 'react';
import { HTTP_RESPONSE_TIMEOUT } from '@/foundation/config/constants';
import { PAYMENT_RESULT_URL } from '@/foundation/config/settings';
import { useDisableSwipeBack } from '@/foundation/navigation/swipeBack';
import { useTrackPayment } from '@/foundation/store/auth/paymentsInProgress';
import { useTranslation } from '@/foundation/util/translator';
import { WebPage } from '@/platform/webView';
import { getURLParameters, isSamePage, type ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';
import { a11yLabel } from '@/ui-kit/util/a11y';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { LoadingCard } from '../Page/LoadingCard';
import { PageFrame } from '../Page/PageFrame';
import { PageHeader } from '../PageHeader/PageHeader';

type Props = {
  url: string;
  /** The URL to which the bank's page redirects at the end. */
  returnUrl?: string;
  /** Called when the bank's page redirects to `returnUrl`, with the query parameters of the URL. Must return false
   * if they don't contain a result, so that the member gets a back button. */
  onReturn: (parameters: ReturnUrlParameters) => boolean;
  /** Shows a loading card instead of the bank's page, while the app verifies the result. */
  isVerifying?: boolean;
  /** Called by the back button, which only appears if the bank's page doesn't load or ends without a result. */
  onPressBack: () => void;
  testID?: string;
};

/** Shows a web page of the bank. There is normally no way back, so that the member can't leave in the middle of a
 * payment. */
export function BankPage({
  url,
  returnUrl = PAYMENT_RESULT_URL,
  onReturn,
  isVerifying = false,
  onPressBack,
  testID = 'web view',
}: Props) {
  const { t } = useTranslation();
  const [hasLoaded, setHasLoaded] = useState(false);
  const [needsBackButton, setNeedsBackButton] = useState(false);
  useHardwareBack(ignoreBackPress);
  useDisableSwipeBack();
  useTrackPayment(true); // keeps the member logged in until this page closes

  useEffect(() => {
    if (hasLoaded) return undefined;
    const timer = setTimeout(() => setNeedsBackButton(true), HTTP_RESPONSE_TIMEOUT);
    return () => clearTimeout(timer);
  }, [hasLoaded]);

  const handleAddressChange = (address: string) => {
    if (isSamePage(returnUrl, address) && !onReturn(getURLParameters(address))) setNeedsBackButton(true);
  };

  if (isVerifying)
    return (
      <PageFrame>
        <LoadingCard text={t('subscription:loading')} />
      </PageFrame>
    );
  return (
    <PageFrame>
      {needsBackButton && <PageHeader isBackContain onPressBack={onPressBack} title={t('valueCards:back')} />}
      <WebPage
        url={url}
        onAddressChange={handleAddressChange}
        onLoadEnd={() => setHasLoaded(true)}
        onLoadFailed={() => setNeedsBackButton(true)}
        testID={testID}
        {...a11yLabel(t('accessibility:webView'))}
      />
    </PageFrame>
  );
}

const ignoreBackPress = () => {};
