import type { PaymentMethodType } from '@/foundation/models/records';

type Logo = {
  name: string;
  image: number;
  width: number;
  height: number;
  /** The logo is shown if any of these payment methods is available. */
  types: PaymentMethodType[];
  backgroundColor?: string;
};

const cardTypes: PaymentMethodType[] = ['CARD_CREDIT', 'CARD_DEBIT'];

/** The logos of the payment methods, in the order in which they are shown. Some methods have none. */
export const paymentLogos: Logo[] = [
  {
    name: 'swish',
    image: require('@/assets/images/payment/swish_vertical_logo.png'),
    width: 20,
    height: 12,
    types: ['SWISH'],
    backgroundColor: '#ffffff',
  },
  { name: 'klarna', image: require('@/assets/images/payment/klarna.png'), width: 20, height: 12, types: ['KLARNA'] },
  {
    name: 'mastercard',
    image: require('@/assets/images/payment/mastercard-logo.png'),
    width: 20,
    height: 12,
    types: cardTypes,
  },
  {
    name: 'mastercard_securecode',
    image: require('@/assets/images/payment/mastercard-securecode-logo.png'),
    width: 18,
    height: 7,
    types: cardTypes,
  },
  {
    name: 'mastercard-verified-by-visa',
    image: require('@/assets/images/payment/verified-by-visa-logo.png'),
    width: 19,
    height: 12,
    types: cardTypes,
  },
  { name: 'visa', image: require('@/assets/images/payment/visa-logo.png'), width: 20, height: 12, types: cardTypes },
  { name: 'vipps', image: require('@/assets/images/payment/vipps-logo.png'), width: 22, height: 10, types: ['VIPPS'] },
];
