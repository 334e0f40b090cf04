/*
 * Builds the currency object from three values of the app state. The memo keeps the object's
 * identity until one of them changes, which useCurrencyFormatter needs for its own memo.
 */
import { useMemo } from 'react';
import { createAppCurrency } from '../util/money';
import { useAppSelector } from './hooks';

export function useAppCurrency() {
  const code = useAppSelector(({ app }) => app.currencyCode);
  const displayText = useAppSelector(({ app }) => app.currencyDisplayText);
  const position = useAppSelector(({ app }) => app.currencyDisplayPosition);
  return useMemo(() => createAppCurrency(code, displayText, position), [code, displayText, position]);
}
