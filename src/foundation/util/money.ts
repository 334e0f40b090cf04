import type { ClubSettings } from '../config/clubSettings';
import { Feature, feature } from '../config/features';
import type { Currency, Money } from '../models/records';

type Price = Partial<Money> | null;

/** The amount in whole units, rounded to two decimals. */
export const getPrice = (money?: Price) => Math.round(((money?.amount ?? 0) / 100 + Number.EPSILON) * 100) / 100;

/** A product costs the same everywhere, but what takes place abroad is paid in the money of that country. */
export const getLocalPrice = (own?: Money, ofProduct?: Money) =>
  own && own.currency !== ofProduct?.currency ? own : ofProduct;

/** How the club writes its own currency; every other one is written as its code after the amount. */
export const createAppCurrency = (
  code: string | null,
  displayText: string | null,
  position: Currency['displayPosition'] | null,
) => {
  const getOwnText = (currencyCode?: string) => (currencyCode && currencyCode === code && displayText) || undefined;
  return {
    getPrefixCurrencyCode: (currencyCode?: string) => (position === 'BEFORE' ? getOwnText(currencyCode) : undefined),
    getSuffixCurrencyCode: (currencyCode?: string) =>
      (position === 'AFTER' && getOwnText(currencyCode)) || currencyCode,
    getDefaultCurrencyCode: () => (code && displayText) || undefined,
    getDefaultCurrencyDisplayPosition: () => (code ? position : null),
  };
};

export const createCurrencyFormatter = (
  { getPrefixCurrencyCode, getSuffixCurrencyCode }: ReturnType<typeof createAppCurrency>,
  alternative?: ClubSettings['alternativeCurrencyType'] | null,
) => {
  const getFormattedPrice = (money?: Price) => {
    const price = String(getPrice(money));
    const prefix = getPrefixCurrencyCode(money?.currency);
    if (prefix) return `${prefix} ${price}`;
    const suffix = getSuffixCurrencyCode(money?.currency);
    return suffix ? `${price} ${suffix}` : price;
  };

  const getAlternativeFormattedPrice = (money?: Price) => {
    const { currencyCode: currency, exchangeRate } = alternative ?? {};
    if (!exchangeRate || !currency || !feature(Feature.SHOW_ALTERNATIVE_CURRENCY).enabled) return '';
    return `(${getFormattedPrice({ amount: (money?.amount ?? 0) / exchangeRate, currency })})`;
  };

  return {
    getPrice,
    getFormattedPrice,
    getAlternativeFormattedPrice,
    getAlternativeCurrencyExchangeRate: () => alternative?.exchangeRate,
    /** The fixed rate at which Croatia took the euro. */
    getExchangeRateAsString: () => '1 EUR = 7.53450 HRK',
  };
};
