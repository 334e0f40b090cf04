import { useEffect, useEffectEvent, useState } from 'react';
import { SignatureCaseStatus } from '@/features/accounts/store/subscription/actions';
import { updateSignatureSignStatusForOrder } from '@/features/accounts/store/subscription/operations';
import { Feature, feature } from '@/foundation/config/features';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { openContract } from '@/ui-kit/util/openContract';
import { prepareSigning, selectSignsFirst } from '../../store/joining/operations';
import type { Joining } from './useMembershipCheckout';

const unsigned: (SignatureCaseStatus | null)[] = [
  SignatureCaseStatus.SUCCESS,
  SignatureCaseStatus.UPDATED_NEED_TO_SIGN,
];

/** The contract that some clubs want signed before they take money. What cannot be prepared stands in nobody's way: a
 * press on Confirm tries again, and says why. After a failed payment there is nothing left to sign. */
export function useContract({ hasFailed, warn }: Pick<Joining, 'hasFailed' | 'warn'>) {
  const dispatch = useAppDispatch();
  const signsFirst = useAppSelector(selectSignsFirst);
  const customerId = useAppSelector((state) => state.auth.customerId);
  const orderId = useAppSelector((state) => state.orders.createdOrder?.id);
  const status = useAppSelector((state) => state.subscription.signatureCaseStatus);
  const address = useAppSelector((state) => state.subscription.signatureSignUrl);
  const [isWanted] = useState(signsFirst && !hasFailed);
  const [isPreparing, setIsPreparing] = useState(isWanted);
  const [wasOpened, setWasOpened] = useState(false);

  const prepare = useEffectEvent(() => dispatch(prepareSigning(warn)));
  useEffect(() => {
    if (isWanted) void prepare().then(() => setIsPreparing(false));
  }, [isWanted]);

  const isUnsigned = feature(Feature.SIGN_SUBSCRIPTION).enabled && unsigned.includes(status) && Boolean(address);
  return {
    isPreparing,
    isUnsigned,
    /** Confirm waits until somebody has at least looked at the contract. */
    isUnread: isUnsigned && !wasOpened,
    open: async () => {
      if (!isUnsigned || !address) return;
      setWasOpened(true);
      const wasRead = await openContract(address);
      if (wasRead && customerId && orderId) await dispatch(updateSignatureSignStatusForOrder(customerId, orderId));
    },
  };
}
