import type { Club } from '../core/club';
import type { PageLink, StoredOrder } from '../records';
import { registerAvtalegiro } from '../rules/avtalegiro';
import { itemsOf } from '../rules/orders';
import { isPayable, payInvoice } from '../rules/payInvoice';
import { renewCard } from '../rules/paymentCards';
import { consentNamed } from '../rules/paymentConsents';
import { confirmOrder, payOrder } from '../rules/payOrder';
import { amountDue } from '../rules/recalculateOrder';
import type { Row } from './layout';
import { priceText } from './texts';

/** A button does what it says and tells which keys the return address gets. */
type Page = { heading: string; rows: Row[]; buttons: Record<string, () => string> };
type LinkTo<Name extends PageLink['page']> = Extract<PageLink, { page: Name }>;

function describeItems(order: StoredOrder): Row[] {
  const { couponDiscount, reservations, leftToPay } = order;
  const items = itemsOf(order).map(({ product, quantity, price }) => ({
    label: quantity > 1 ? `${quantity} × ${product.name}` : product.name,
    value: priceText(price),
  }));
  const coupon = couponDiscount.amount ? [{ label: 'Coupon', value: `−${priceText(couponDiscount)}` }] : [];
  const cards = reservations.map(({ valueCard, amountUsed }) => ({
    label: `Value card ${valueCard.number}`,
    value: `−${priceText(amountUsed)}`,
  }));
  const due = { amount: amountDue(order), currency: leftToPay.currency };
  return [...items, ...coupon, ...cards, { label: 'To pay', value: priceText(due) }];
}

function paymentPage(club: Club, link: LinkTo<'payment'>): Page {
  const order = club.records.orders.get(link.order);
  const key = `orderid=${order.id}`;
  if (!order.preliminary) return { heading: 'This order is settled', rows: [], buttons: {} };
  return {
    heading: 'Pay your order',
    rows: [...describeItems(order), { label: 'Paid by', value: link.paymentMethod }],
    buttons: {
      Pay: () => `receiptid=${payOrder(club, order, link).id}&${key}`,
      Cancel: () => `${key}&cancelled=true`,
      Fail: () => `${key}&error=PAYMENT_FAILED`,
    },
  };
}

function confirmationPage(club: Club, link: LinkTo<'confirmation'>): Page {
  const order = club.records.orders.get(link.order);
  const key = `orderid=${order.id}`;
  if (!order.preliminary) return { heading: 'This order is settled', rows: [], buttons: {} };
  return {
    heading: 'Confirm your order',
    rows: describeItems(order),
    buttons: {
      Confirm: () => {
        confirmOrder(club, order);
        return key;
      },
      Cancel: () => `${key}&cancelled=true`,
      Fail: () => `${key}&error=CONFIRMATION_FAILED`,
    },
  };
}

function invoicePage(club: Club, link: LinkTo<'invoice'>): Page {
  const invoice = club.records.invoices.get(link.invoice);
  const key = `invoiceid=${invoice.id}`;
  if (!isPayable(invoice)) return { heading: 'This invoice is paid', rows: [], buttons: {} };
  return {
    heading: `Pay invoice ${invoice.number}`,
    rows: [
      { label: 'To pay', value: priceText(invoice.totalAmount) },
      { label: 'Paid by', value: link.paymentMethod },
    ],
    buttons: {
      Pay: () => {
        payInvoice(club, invoice, link);
        return key;
      },
      Cancel: () => `${key}&cancelled=true`,
      Fail: () => `${key}&error=PAYMENT_FAILED`,
    },
  };
}

const registrationFailed = () => 'error=REGISTRATION_FAILED';

function avtalegiroPage(club: Club, link: LinkTo<'avtalegiro'>): Page {
  const member = club.records.members.get(link.member);
  return {
    heading: 'Pay by Avtalegiro',
    rows: [{ label: 'Paid to', value: club.records.companies.get(link.company).name }],
    buttons: {
      Register: () => {
        registerAvtalegiro(club, member, link.company);
        return '';
      },
      Fail: registrationFailed,
    },
  };
}

function cardPage(club: Club, link: LinkTo<'card'>): Page {
  const card = consentNamed(club, 'CARD', link.card);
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
      Fail: registrationFailed,
    },
  };
}

export function describePage(club: Club, link: PageLink): Page {
  switch (link.page) {
    case 'payment':
      return paymentPage(club, link);
    case 'invoice':
      return invoicePage(club, link);
    case 'confirmation':
      return confirmationPage(club, link);
    case 'avtalegiro':
      return avtalegiroPage(club, link);
    case 'card':
      return cardPage(club, link);
  }
}
