import { useEffect, useState } from 'react';
import { HTTP_RESPONSE_TIMEOUT } from '@/foundation/config/constants';
import { PAYMENT_RESULT_URL } from '@/foundation/config/settings';
import { useNoSwipeBack } from '@/foundation/navigation/swipeBack';
import { usePaymentUnderWay } from '@/foundation/store/auth/paymentsInProgress';
import { useTranslation } from '@/foundation/util/translator';
import { WebPage } from '@/platform/webView';
import { getURLParameters, isReturnTo, type ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';
import { a11yLabel } from '@/ui-kit/util/a11y';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { LoadingCard } from '../Page/LoadingCard';
import { PageFrame } from '../Page/PageFrame';
import { PageHeader } from '../PageHeader/PageHeader';

type Props = {
  url: string;
  /** Where the page sends its visitor when it is done. */
  returnAddress?: string;
  /** Hears what the page brought back, and answers whether that says how it ended. */
  onReturn: (parameters: ReturnUrlParameters) => boolean;
  /** It has said how it ended, and gives way to the wait for what comes of that. */
  hasEnded?: boolean;
  /** Leads back from a page that did not come, or did not say how it ended. */
  onPressBack: () => void;
  testID?: string;
};

/** A bank's page, alone on the screen: nothing leads away from a payment under way. */
export function PaymentPage({
  url,
  returnAddress = PAYMENT_RESULT_URL,
  onReturn,
  hasEnded = false,
  onPressBack,
  testID = 'web view',
}: Props) {
  const { t } = useTranslation();
  const [hasLoaded, setHasLoaded] = useState(false);
  const [isStranded, setIsStranded] = useState(false);
  useHardwareBack(stay);
  useNoSwipeBack();
  usePaymentUnderWay(true);

  useEffect(() => {
    if (hasLoaded) return undefined;
    const timer = setTimeout(() => setIsStranded(true), HTTP_RESPONSE_TIMEOUT);
    return () => clearTimeout(timer);
  }, [hasLoaded]);

  const readAddress = (address: string) => {
    if (isReturnTo(returnAddress, address) && !onReturn(getURLParameters(address))) setIsStranded(true);
  };

  if (hasEnded)
    return (
      <PageFrame>
        <LoadingCard text={t('subscription:loading')} />
      </PageFrame>
    );
  return (
    <PageFrame>
      {isStranded && <PageHeader isBackContain onPressBack={onPressBack} title={t('valueCards:back')} />}
      <WebPage
        url={url}
        onAddressChange={readAddress}
        onLoadEnd={() => setHasLoaded(true)}
        onLoadFailed={() => setIsStranded(true)}
        testID={testID}
        {...a11yLabel(t('accessibility:webView'))}
      />
    </PageFrame>
  );
}

const stay = () => {};
