import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { HTTP_RESPONSE_TIMEOUT } from '@/foundation/config/constants';
import type { Order, PaymentLink } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { usePaymentUnderWay } from '@/foundation/store/auth/paymentsInProgress';
import { useAppDispatch } from '@/foundation/store/hooks';
import type { Outcome } from '@/foundation/store/operation';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import type { AppThunk } from '@/foundation/store/types';
import type { ErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useIsLeft } from '@/foundation/util/useHasLeftPage';
import { waitForMS } from '@/foundation/util/waitForMS';
import { getPaymentOutcome, type PaidThing, type ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';
import { resetPaymentLink } from '../store/services/actions';
import { getNextPaymentState, type PaymentEvent, type PaymentState } from './getNextPaymentState';

type Options = {
  paid: PaidThing;
  /** Does what has to come first, and asks for the bank's page. Nothing, if a step stopped it and has said why. */
  requestLink: () => Promise<Outcome<PaymentLink> | undefined>;
  readOrder?: ReadOrder;
  /** Leads to the result page, with what the bank's page told. */
  onEnd: (parameters: ReturnUrlParameters) => void;
  /** Leads away from an order that the club no longer knows. */
  onGone?: () => void;
};
/** What still has to be paid is preliminary. */
type ReadThing = Pick<Order, 'id' | 'preliminary'> & Partial<Pick<Order, 'leftToPay'>>;
/** Reads what is paid anew. Where the club's answer says neither yes nor no, that of the bank's page counts. */
type ReadOrder = (isSaidToBePaid: boolean) => Promise<Outcome<ReadThing | null>>;
/** What a press on Confirm began, and what the bank's page told before it failed. */
type Run = Options & { returned?: ReturnUrlParameters };

const MOST_READS = 3;
const MS_BETWEEN_READS = 3000;
/** Nobody is kept longer for a read that he has not asked for. */
const MOST_MS_UNASKED = 5000;

/** After the bank's page has told of money. The club may hear of it later than the app: an early "no" is asked again, like
 * a read that failed, and the last answer decides. Who has waited as long as the app waits for anything waits no more. */
const readPaidOrder = async (readOrder: ReadOrder, isAwaited: () => boolean) => {
  const returnedAt = Date.now();
  for (let reads = 1; ; reads++) {
    const { result } = await readOrder(true);
    const isSure = result?.preliminary === false;
    const isOverdue = Date.now() - returnedAt >= HTTP_RESPONSE_TIMEOUT;
    if (isSure || isOverdue || reads === MOST_READS || !isAwaited()) return result;
    await waitForMS(MS_BETWEEN_READS);
  }
};

/** What the bank's page told, if that was of money. */
const getNewsOfMoney = ({ paid, returned = {} }: Run) =>
  getPaymentOutcome(paid, returned) === 'PAID' ? returned : undefined;

const isAtForm = (state: PaymentState) => state === 'form' || state === 'unsure';

/** Whoever asked for a link keeps it: no other screen shall find the bank's page of this order. */
const takeLink =
  ({ url }: PaymentLink): AppThunk =>
  (dispatch, getState) => {
    if (getState().services.paymentLink?.url === url) dispatch(resetPaymentLink());
  };

/** The road by which everything is paid, from the press on Confirm to the result page. Show `page` instead of the form
 * while it is there, and the payment error dialog while `hasFailed`. */
export function usePayment(options: Options) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const navigation = useAppNavigation();
  const [shownState, setShownState] = useState<PaymentState>('form');
  const [link, setLink] = useState<PaymentLink>();
  const [hasFailed, setHasFailed] = useState(false);
  const state = useRef<PaymentState>('form');
  /** What Confirm was pressed for: the screen may hold another order by the time that this one is paid. */
  const run = useRef<Run>(undefined);
  const getRun = () => run.current ?? options;
  const isLeft = useIsLeft();

  /** Answers whether the event came in time. */
  const tell = (event: PaymentEvent) => {
    const next = getNextPaymentState(state.current, event);
    if (isLeft() || next === state.current) return false;
    state.current = next;
    setShownState(next);
    return true;
  };

  const sayError = ({ code, options: values }: ErrorMessage) => showToast(t(`errors:${code}`, values), 'error');

  /** Leads to the result of what is settled, however late that shows, and says nothing else. After a page that has told of
   * money since, `verify` does, which knows the receipt. */
  const lookForMoney = async () => {
    const thisRun = getRun();
    const newsOfMoney = getNewsOfMoney(thisRun);
    const outcome = (await thisRun.readOrder?.(Boolean(newsOfMoney))) ?? { result: null };
    if (outcome.result?.preliminary === false && state.current !== 'verifying') {
      const { id, leftToPay } = outcome.result;
      tell('CART_ENDED');
      if (tell('ENDED')) {
        setHasFailed(false);
        thisRun.onEnd({ payLater: leftToPay?.amount ? 'true' : undefined, ...newsOfMoney, orderid: String(id) });
      }
    }
    return outcome;
  };
  const lookForAMoment = () => Promise.race([lookForMoney(), waitForMS(MOST_MS_UNASKED)]);

  const readOrderAnew = async () => {
    const thisRun = getRun();
    const { error } = await lookForMoney();
    if (!error) {
      tell('STILL_OPEN');
    } else if (tell('READ_FAILED')) {
      sayError(error);
      if (error.code === 'ID_NOT_FOUND') thisRun.onGone?.();
    }
  };

  /** Before an order may be paid again, the server says whether it still has to be. */
  const checkAfter = async (event: PaymentEvent) => {
    if (tell(event)) await readOrderAnew();
  };

  const sayFailure = (returned: ReturnUrlParameters) => {
    if (run.current) run.current.returned = returned;
    setHasFailed(true);
  };

  /** A page can say anything. Money that the server knows nothing of was not paid; where the server does not say, the
   * page is believed, so that nobody pays twice. */
  const verify = async (parameters: ReturnUrlParameters) => {
    const { readOrder, onEnd } = getRun();
    const order = readOrder && (await readPaidOrder(readOrder, () => !isLeft()));
    if (order?.preliminary) {
      if (tell('STILL_OPEN')) sayFailure(parameters);
    } else if (tell('ENDED')) {
      onEnd(parameters);
    }
  };

  const readReturn = (parameters: ReturnUrlParameters) => {
    const { paid, onEnd } = getRun();
    const outcome = getPaymentOutcome(paid, parameters);
    if (outcome === 'PAID' && tell('SAID_PAID')) void verify(parameters);
    if (outcome === 'REFUSED' && tell('ENDED')) onEnd(parameters);
    if (outcome === 'FAILED' && tell('PAGE_CLOSED')) {
      sayFailure(parameters);
      void lookForAMoment().then((outcome) => tell(outcome?.result ? 'STILL_OPEN' : 'READ_FAILED'));
    }
    return outcome !== null;
  };

  const pay = async () => {
    if (state.current === 'unsure') await checkAfter('PRESSED');
    if (state.current !== 'form' || !tell('PRESSED')) return;
    const thisRun = { ...options };
    run.current = thisRun;
    const outcome = await thisRun.requestLink();
    if (outcome?.result) dispatch(takeLink(outcome.result));
    if (run.current !== thisRun) return;
    if (outcome?.result) {
      if (tell('LINK_CAME')) setLink(outcome.result);
      return;
    }
    if (!tell('STEP_FAILED')) return;
    if (outcome?.error) sayError(outcome.error);
    await readOrderAnew();
  };

  /** Money may come later than anybody has waited for it. */
  const watchForMoney = useEffectEvent(lookForMoney);
  useEffect(() => {
    if (!hasFailed) return undefined;
    let isClosed = false;
    const watch = async () => {
      while (!isClosed) {
        await waitForMS(MS_BETWEEN_READS);
        if (!isClosed) await watchForMoney();
      }
    };
    void watch();
    return () => {
      isClosed = true;
    };
  }, [hasFailed]);

  const giveUp = async (leave: () => void) => {
    setHasFailed(false);
    if (!run.current?.returned?.cancelled) {
      const stateBefore = state.current; // an earlier read may take longer than this one
      await lookForAMoment();
      const isInFront = !isLeft() && navigation.isFocused();
      if (!isInFront || !(isAtForm(state.current) || state.current === stateBefore)) return;
    }
    leave();
  };

  const isFocused = useIsFocused();
  const comeBack = useEffectEvent(() => checkAfter('CAME_BACK'));
  useEffect(() => {
    if (isFocused) void comeBack();
  }, [isFocused]);

  const isBusy = !isAtForm(shownState);
  usePaymentUnderWay(isBusy || hasFailed);

  return {
    pay,
    /** Confirm is off: its run is under way, or over. */
    isBusy,
    page:
      (shownState === 'paying' || shownState === 'verifying') && link
        ? {
            url: link.url,
            hasEnded: shownState === 'verifying',
            onReturn: readReturn,
            onPressBack: () => void checkAfter('PAGE_CLOSED'),
          }
        : undefined,
    hasFailed,
    /** Closes that dialog for who wants to pay again. */
    forgetFailure: () => {
      setHasFailed(false);
      void lookForMoney();
    },
    /** Closes it for who wants to leave. Who has not cancelled himself stays if his money has come after all. */
    giveUp: (leave: () => void) => void giveUp(leave),
    /** For a cart that was settled elsewhere. */
    endCart: () => void checkAfter('CART_ENDED'),
    /** For a step before the last: a link that is on its way will not be shown. */
    stepBack: () => void tell('STEPPED_BACK'),
  };
}

export type Payment = ReturnType<typeof usePayment>;
