/*
 * Combines the app's currency with the alternative currency setting. The formatter is created
 * again only when one of the two changes.
 */
import { useMemo } from 'react';
import { createCurrencyFormatter } from '../util/money';
import { useAppCurrency } from './useAppCurrency';
import { useSetting } from './useSetting';

export function useCurrencyFormatter() {
  const currency = useAppCurrency();
  const alternative = useSetting('alternativeCurrencyType');
  return useMemo(() => createCurrencyFormatter(currency, alternative), [currency, alternative]);
}
