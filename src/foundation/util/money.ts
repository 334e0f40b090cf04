import type { ClubSettings } from '../config/clubSettings';
import { Feature, feature } from '../config/features';
import type { Currency, Money } from '../models/records';

type Price = Partial<Money> | null;

/** Converts an amount in hundredths, such as cents, to the main unit, such as euros, rounded to two decimals. */
export const getPrice = (money?: Price) => Math.round(((money?.amount ?? 0) / 100 + Number.EPSILON) * 100) / 100;

/** Returns the price of a class. The product's price is the same everywhere, but a class abroad has its own price in
 * the local currency. */
export const getLocalPrice = (activityPrice?: Money, productPrice?: Money) =>
  activityPrice && activityPrice.currency !== productPrice?.currency ? activityPrice : productPrice;

/** Creates the functions that return what to write before and after an amount. A club chooses the text and the position
 * for its own currency. Other currencies are written as a code after the amount. */
export const createAppCurrency = (
  code: string | null,
  displayText: string | null,
  position: Currency['displayPosition'] | null,
) => {
  /** Returns the club's text for its own currency, and undefined for any other currency. */
  const getDisplayText = (currencyCode?: string) => (currencyCode && currencyCode === code && displayText) || undefined;
  return {
    getPrefixCurrencyCode: (currencyCode?: string) =>
      position === 'BEFORE' ? getDisplayText(currencyCode) : undefined,
    /** Call this only if there is no prefix: it returns at least the currency's code. */
    getSuffixCurrencyCode: (currencyCode?: string) =>
      (position === 'AFTER' && getDisplayText(currencyCode)) || currencyCode,
    /** Despite the name, returns the text of the club's own currency, such as "kr". */
    getDefaultCurrencyCode: () => (code && displayText) || undefined,
    getDefaultCurrencyDisplayPosition: () => (code ? position : null),
  };
};

/** Creates the functions that format prices. `alternative` is a second currency in which prices are shown, too. */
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
    /** The fixed rate at which Croatia changed to the euro. */
    getExchangeRateAsString: () => '1 EUR = 7.53450 HRK',
  };
};
