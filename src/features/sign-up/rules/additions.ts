import type { ProductAddition, SubscriptionProduct } from '@/foundation/models/records';

/** An addition that the buyer has selected or gets with the membership. Three units of an article are three entries. */
export type ChosenAddition = ProductAddition['addition'] & { isMandatory?: boolean };

/** What decides which additions are offered. */
export type PurchaseContext = { isMember: boolean; subscription: Pick<SubscriptionProduct, 'debitMethod'> | null };

/** Returns how the addition is offered to members or to newcomers, or undefined if it isn't offered to them. */
export const getSelectOption = ({ selectOptions }: Pick<ProductAddition, 'selectOptions'>, isMember: boolean) =>
  isMember ? selectOptions.SIGN_SUBSCRIPTION : selectOptions.NEW_CUSTOMER;

/** Whether the addition is offered to this buyer with this membership. With a membership on manual debit, only
 * additions on manual debit are offered. */
export const isAdditionOffered = (offer: ProductAddition, { isMember, subscription }: PurchaseContext) => {
  const isExcluded = subscription?.debitMethod === 'MANUAL_DEBIT' && offer.addition.debitMethod !== 'MANUAL_DEBIT';
  return Boolean(getSelectOption(offer, isMember)) && !isExcluded;
};

export const isFree = ({ addition }: ProductAddition) => addition.priceWithInterval?.price?.amount === 0;

/** Additions with a higher priority come first in the list. The points add up, so an addition that is both free and
 * preselected ranks as high as a mandatory one. */
const getPriority = (offer: ProductAddition, isMember: boolean) => {
  const { mandatory, preSelected } = getSelectOption(offer, isMember) ?? {};
  return 3 * Number(Boolean(mandatory)) + 2 * Number(isFree(offer)) + Number(Boolean(preSelected));
};

/** Splits the offered additions into the page's two lists: the main one, sorted by priority, and the suggestions. */
export const sortAdditions = (offers: ProductAddition[], purchase: PurchaseContext) => {
  const { isMember } = purchase;
  const offered = offers.filter((offer) => isAdditionOffered(offer, purchase));
  const isSuggested = (offer: ProductAddition) => Boolean(getSelectOption(offer, isMember)?.suggested);
  return {
    mainOffers: offered
      .filter((offer) => !isSuggested(offer))
      .sort((a, b) => getPriority(b, isMember) - getPriority(a, isMember)),
    suggestions: offered.filter(isSuggested),
  };
};

export const getPreselectedAdditions = (offers: ProductAddition[], purchase: PurchaseContext): ChosenAddition[] =>
  offers
    .filter((offer) => isAdditionOffered(offer, purchase) && getSelectOption(offer, purchase.isMember)?.preSelected)
    .map((offer) => ({
      ...offer.addition,
      isMandatory: Boolean(getSelectOption(offer, purchase.isMember)?.mandatory),
    }));

const isValueCardWithoutPrice = ({ productType, priceWithInterval }: ChosenAddition) =>
  productType === 'VALUE_CARD' && !priceWithInterval?.price?.amount;

/** Removes selected additions that are no longer offered. This happens when a newcomer becomes a member during the
 * sign-up, because members get other offers. */
export const keepOfferedAdditions = (
  offers: ProductAddition[],
  purchase: PurchaseContext,
  chosen: ChosenAddition[],
) => {
  const offered = offers.filter((offer) => isAdditionOffered(offer, purchase)).map(({ addition }) => addition.id);
  return chosen.filter(({ id }) => offered.includes(id));
};

/** Returns all additions that the order should contain: the mandatory ones, and the selected ones except for value cards
 * without a price. The server adds the mandatory ones by itself, but an update of the order would remove them if they
 * weren't listed here. */
export const getAdditionsForOrder = (
  offers: ProductAddition[],
  purchase: PurchaseContext,
  chosen: ChosenAddition[],
) => {
  const mandatory = offers
    .filter((offer) => isAdditionOffered(offer, purchase) && getSelectOption(offer, purchase.isMember)?.mandatory)
    .map(({ addition }) => ({ ...addition, isMandatory: true }));
  const isMandatory = ({ id }: ChosenAddition) => mandatory.some((addition) => addition.id === id);
  return [...mandatory, ...chosen.filter((addition) => !isMandatory(addition) && !isValueCardWithoutPrice(addition))];
};

export type AdditionButtonType = 'REQUIRED' | 'INCLUDED' | 'ADDED' | 'ADD' | 'STEPPER';

/** Returns what the addition's card shows: a label if the addition is mandatory, a stepper for an article, a button for
 * a membership or a value card, and nothing for other products. */
export const getButtonType = (
  offer: ProductAddition,
  isMember: boolean,
  isChosen: boolean,
): AdditionButtonType | undefined => {
  if (getSelectOption(offer, isMember)?.mandatory) return isFree(offer) ? 'INCLUDED' : 'REQUIRED';
  const { productType } = offer.addition;
  if (productType === 'ARTICLE') return 'STEPPER';
  if (productType === 'SUBSCRIPTION' || productType === 'VALUE_CARD') return isChosen ? 'ADDED' : 'ADD';
  return undefined;
};

/** Removes an addition. If several units of an article are selected, only one unit is removed. */
export const removeOne = (chosen: ChosenAddition[], id: number) => {
  const index = chosen.findIndex((addition) => addition.id === id);
  return chosen.filter((_, position) => position !== index);
};
