import type { ProductAddition, SubscriptionProduct } from '@/foundation/models/records';

/** What was put in, an article once per piece. What came preselected says whether it had to. */
export type ChosenAddition = ProductAddition['addition'] & { isMandatory?: boolean };

/** Who buys, and what. */
export type Purchase = { isMember: boolean; subscription: Pick<SubscriptionProduct, 'debitMethod'> | null };

export const getSelectOption = ({ selectOptions }: Pick<ProductAddition, 'selectOptions'>, isMember: boolean) =>
  isMember ? selectOptions.SIGN_SUBSCRIPTION : selectOptions.NEW_CUSTOMER;

/** A membership that is paid at once brings nothing along that is paid in another way. */
export const isAdditionOffered = (offer: ProductAddition, { isMember, subscription }: Purchase) => {
  const isPaidOtherwise = subscription?.debitMethod === 'MANUAL_DEBIT' && offer.addition.debitMethod !== 'MANUAL_DEBIT';
  return Boolean(getSelectOption(offer, isMember)) && !isPaidOtherwise;
};

export const isFree = ({ addition }: ProductAddition) => addition.priceWithInterval?.price?.amount === 0;

/** First what nobody can leave out, then what costs nothing, then what is chosen unless it is taken out. */
const getWeight = (offer: ProductAddition, isMember: boolean) => {
  const { mandatory, preSelected } = getSelectOption(offer, isMember) ?? {};
  return 3 * Number(Boolean(mandatory)) + 2 * Number(isFree(offer)) + Number(Boolean(preSelected));
};

/** What is offered, and beside it what somebody might like as well. */
export const sortAdditions = (offers: ProductAddition[], purchase: Purchase) => {
  const { isMember } = purchase;
  const offered = offers.filter((offer) => isAdditionOffered(offer, purchase));
  const isSuggested = (offer: ProductAddition) => Boolean(getSelectOption(offer, isMember)?.suggested);
  return {
    main: offered
      .filter((offer) => !isSuggested(offer))
      .sort((a, b) => getWeight(b, isMember) - getWeight(a, isMember)),
    suggestions: offered.filter(isSuggested),
  };
};

export const getPreselected = (offers: ProductAddition[], purchase: Purchase): ChosenAddition[] =>
  offers
    .filter((offer) => isAdditionOffered(offer, purchase) && getSelectOption(offer, purchase.isMember)?.preSelected)
    .map((offer) => ({
      ...offer.addition,
      isMandatory: Boolean(getSelectOption(offer, purchase.isMember)?.mandatory),
    }));

const isCardWithoutPrice = ({ productType, priceWithInterval }: ChosenAddition) =>
  productType === 'VALUE_CARD' && !priceWithInterval?.price?.amount;

/** What was chosen and can still be had: who has become a member meanwhile is offered other things. */
export const getStillOffered = (offers: ProductAddition[], purchase: Purchase, chosen: ChosenAddition[]) => {
  const offered = offers.filter((offer) => isAdditionOffered(offer, purchase)).map(({ addition }) => addition.id);
  return chosen.filter(({ id }) => offered.includes(id));
};

/** What the order is to hold. The club itself puts in what is mandatory, and nothing of that may be taken out when the
 * order is changed. */
export const getWantedAdditions = (offers: ProductAddition[], purchase: Purchase, chosen: ChosenAddition[]) => {
  const mandatory = offers
    .filter((offer) => isAdditionOffered(offer, purchase) && getSelectOption(offer, purchase.isMember)?.mandatory)
    .map(({ addition }) => ({ ...addition, isMandatory: true }));
  const isMandatory = ({ id }: ChosenAddition) => mandatory.some((addition) => addition.id === id);
  return [...mandatory, ...chosen.filter((addition) => !isMandatory(addition) && !isCardWithoutPrice(addition))];
};

export type AdditionButtonType = 'REQUIRED' | 'INCLUDED' | 'ADDED' | 'ADD' | 'STEPPER';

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

export const removeOne = (chosen: ChosenAddition[], id: number) => {
  const index = chosen.findIndex((addition) => addition.id === id);
  return chosen.filter((_, place) => place !== index);
};
