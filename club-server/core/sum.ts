/**
 * Adds up the amounts, and gives 0 for an empty list.
 */
export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
