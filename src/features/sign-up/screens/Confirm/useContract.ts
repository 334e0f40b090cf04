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

/** Prepares the contract when the page opens, at facilities that want it signed before the payment. If the account
 * can't be created or the order can't be updated, a press on Confirm tries again and shows the error. If only the
 * contract can't be created, the purchase goes on without it. */
export function useContract({ hasFailed, showWarning }: Pick<MembershipCheckout, 'hasFailed' | 'showWarning'>) {
  const dispatch = useAppDispatch();
  const mustSignFirst = useAppSelector(selectMustSignFirst);
  const customerId = useAppSelector((state) => state.auth.customerId);
  const orderId = useAppSelector((state) => state.orders.createdOrder?.id);
  const status = useAppSelector((state) => state.subscription.signatureCaseStatus);
  const contractUrl = useAppSelector((state) => state.subscription.signatureSignUrl);
  // Decided once, when the page opens. After a failed payment, the page opens again behind the error dialog, but there
  // is nothing left to sign.
  const [needsContract] = useState(mustSignFirst && !hasFailed);
  const [isPreparing, setIsPreparing] = useState(needsContract);
  const [wasOpened, setWasOpened] = useState(false);

  const prepare = useEffectEvent(() => dispatch(prepareSigning(showWarning)));
  useEffect(() => {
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
