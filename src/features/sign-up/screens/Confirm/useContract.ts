import { useEffect, useEffectEvent, useState } from 'react';
import { SignatureCaseStatus } from '@/features/accounts/store/subscription/actions';
import { updateSignatureSignStatusForOrder } from '@/features/accounts/store/subscription/operations';
import { Feature, feature } from '@/foundation/config/features';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { openContract } from '@/ui-kit/util/openContract';
import { prepareSigning, selectMustSignFirst } from '../../store/joining/operations';
import type { MembershipCheckout } from './useMembershipCheckout';

const unsignedStatuses: (SignatureCaseStatus | null)[] = [
  // The contract has just been created.
  SignatureCaseStatus.SUCCESS,
  SignatureCaseStatus.UPDATED_NEED_TO_SIGN,
];

/** Lets the member sign the contract before the payment, at facilities that want this. Creates the contract when the
 * page opens. */
export function useContract({ hasFailed, showWarning }: Pick<MembershipCheckout, 'hasFailed' | 'showWarning'>) {
  const dispatch = useAppDispatch();
  const mustSignFirst = useAppSelector(selectMustSignFirst);
  const customerId = useAppSelector((state) => state.auth.customerId);
  const orderId = useAppSelector((state) => state.orders.createdOrder?.id);
  const status = useAppSelector((state) => state.subscription.signatureCaseStatus);
  const contractUrl = useAppSelector((state) => state.subscription.signatureSignUrl);
  // Decided once, when the page opens. After a failed payment, it only opens behind the error dialog, which ends the
  // sign-up.
  const [needsContract] = useState(mustSignFirst && !hasFailed);
  const [isPreparing, setIsPreparing] = useState(needsContract);
  const [wasOpened, setWasOpened] = useState(false);

  const prepare = useEffectEvent(() => dispatch(prepareSigning(showWarning)));
  useEffect(() => {
    // Ignores errors, because a press on Confirm tries again and shows them.
    if (needsContract) void prepare().then(() => setIsPreparing(false));
  }, [needsContract]);

  const isUnsigned =
    feature(Feature.SIGN_SUBSCRIPTION).enabled && unsignedStatuses.includes(status) && Boolean(contractUrl);
  return {
    isPreparing,
    isUnsigned,
    /** Confirm stays disabled until the member has opened the contract. */
    isUnread: isUnsigned && !wasOpened,
    open: async () => {
      if (!isUnsigned || !contractUrl) return;
      setWasOpened(true);
      const wasShown = await openContract(contractUrl);
      if (wasShown && customerId && orderId) await dispatch(updateSignatureSignStatusForOrder(customerId, orderId));
    },
  };
}
