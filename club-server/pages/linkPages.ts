import type { Club } from '../core/club';
import type { PageLink, StoredOrder } from '../records';
import { registerAvtalegiro } from '../rules/avtalegiro';
import { getOrderItems } from '../rules/orders';
import { isPayable, payInvoice } from '../rules/payInvoice';
import { renewCard } from '../rules/paymentCards';
import { getConsent } from '../rules/paymentConsents';
import { confirmOrder, payOrder } from '../rules/payOrder';
import { getAmountDue } from '../rules/recalculateOrder';
import type { Row } from './layout';
import { formatPrice } from './texts';

/** What a link's page shows. Each button has a function that carries out its action and returns query parameters for
 * the app. The button "Fail" only pretends that something went wrong, to try out how the app reacts. */
type PageContent = { heading: string; rows: Row[]; buttons: Record<string, () => string> };
type LinkFor<Name extends PageLink['page']> = Extract<PageLink, { page: Name }>;

/** Lists an order's items and discounts, and the amount that is left to pay. */
function getOrderSummaryRows(order: StoredOrder): Row[] {
  const { couponDiscount, reservations, leftToPay } = order;
  const items = getOrderItems(order).map(({ product, quantity, price }) => ({
    label: quantity > 1 ? `${quantity} × ${product.name}` : product.name,
    value: formatPrice(price),
  }));
  const coupon = couponDiscount.amount ? [{ label: 'Coupon', value: `−${formatPrice(couponDiscount)}` }] : [];
  const cards = reservations.map(({ valueCard, amountUsed }) => ({
    label: `Value card ${valueCard.number}`,
    value: `−${formatPrice(amountUsed)}`,
  }));
  const due = { amount: getAmountDue(order), currency: leftToPay.currency };
  return [...items, ...coupon, ...cards, { label: 'To pay', value: formatPrice(due) }];
}

/** Describes the page on which a member pays for an order. Each button returns query parameters for the app. */
function getPaymentPage(club: Club, link: LinkFor<'payment'>): PageContent {
  const order = club.records.orders.get(link.order);
  const orderParam = `orderid=${order.id}`;
  if (!order.preliminary) return { heading: 'This order is settled', rows: [], buttons: {} };
  return {
    heading: 'Pay your order',
    rows: [...getOrderSummaryRows(order), { label: 'Paid by', value: link.paymentMethod }],
    buttons: {
      Pay: () => `receiptid=${payOrder(club, order, link).id}&${orderParam}`,
      Cancel: () => `${orderParam}&cancelled=true`,
      Fail: () => `${orderParam}&error=PAYMENT_FAILED`,
    },
  };
}

/** Describes the page on which a member chooses to pay later. Each button returns query parameters for the app. */
function getConfirmationPage(club: Club, link: LinkFor<'confirmation'>): PageContent {
  const order = club.records.orders.get(link.order);
  const orderParam = `orderid=${order.id}`;
  if (!order.preliminary) return { heading: 'This order is settled', rows: [], buttons: {} };
  return {
    heading: 'Confirm your order',
    rows: getOrderSummaryRows(order),
    buttons: {
      Confirm: () => {
        confirmOrder(club, order);
        return orderParam;
      },
      Cancel: () => `${orderParam}&cancelled=true`,
      Fail: () => `${orderParam}&error=CONFIRMATION_FAILED`,
    },
  };
}

/** Describes the page on which a member pays an invoice. Each button returns query parameters for the app. */
function getInvoicePage(club: Club, link: LinkFor<'invoice'>): PageContent {
  const invoice = club.records.invoices.get(link.invoice);
  const invoiceParam = `invoiceid=${invoice.id}`;
  if (!isPayable(invoice)) return { heading: 'This invoice is paid', rows: [], buttons: {} };
  return {
    heading: `Pay invoice ${invoice.number}`,
    rows: [
      { label: 'To pay', value: formatPrice(invoice.totalAmount) },
      { label: 'Paid by', value: link.paymentMethod },
    ],
    buttons: {
      Pay: () => {
        payInvoice(club, invoice, link);
        return invoiceParam;
      },
      Cancel: () => `${invoiceParam}&cancelled=true`,
      Fail: () => `${invoiceParam}&error=PAYMENT_FAILED`,
    },
  };
}

const getRegistrationErrorParam = () => 'error=REGISTRATION_FAILED';

/** Describes the page on which a member registers for Norwegian direct debit (Avtalegiro). Each button returns query
 * parameters for the app. */
function getAvtalegiroPage(club: Club, link: LinkFor<'avtalegiro'>): PageContent {
  const member = club.records.members.get(link.member);
  return {
    heading: 'Pay by Avtalegiro',
    rows: [{ label: 'Paid to', value: club.records.companies.get(link.company).name }],
    buttons: {
      Register: () => {
        registerAvtalegiro(club, member, link.company);
        return '';
      },
      Fail: getRegistrationErrorParam,
    },
  };
}

/** Describes the page on which a member renews a payment card. Each button returns query parameters for the app. */
function getCardPage(club: Club, link: LinkFor<'card'>): PageContent {
  const card = getConsent(club, 'CARD', link.card);
  return {
    heading: 'Renew your card',
    rows: [
      { label: card.issuingNetwork, value: card.cardNumber },
      { label: 'Valid through', value: card.expirationDay },
    ],
    buttons: {
      Renew: () => {
        renewCard(card);
        return '';
      },
      Fail: getRegistrationErrorParam,
    },
  };
}

export function getPageContent(club: Club, link: PageLink): PageContent {
  switch (link.page) {
    case 'payment':
      return getPaymentPage(club, link);
    case 'invoice':
      return getInvoicePage(club, link);
    case 'confirmation':
      return getConfirmationPage(club, link);
    case 'avtalegiro':
      return getAvtalegiroPage(club, link);
    case 'card':
      return getCardPage(club, link);
  }
}
