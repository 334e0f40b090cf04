/*
 * Wraps a customer's value cards and decides what a card can pay for. A card of type UNIT pays for
 * a product with a unit, while one of type AMOUNT isn't tied to products when it pays for an
 * order.
 */
import { checkProductsInOrder } from './checkProductsInOrder';
import { createModelListHook, IdentifiedModel } from './RecordModel';
import type { CustomerValueCard, Order } from './records';

export class VyrValueCard extends IdentifiedModel<CustomerValueCard> {
  isUnitType = () => this.record.type === 'UNIT';
  isAmountType = () => this.record.type === 'AMOUNT';
  getNumber = () => this.record.number || '';

  getUnitsLeft = () => this.record.unitsLeft || 0;
  /** Despite its name, also true if there are 0 units left. False for a negative or missing number. */
  isUnitsLeftNotEmpty = () => (this.record.unitsLeft ?? -1) >= 0;
  allowNegativeUnits = () => this.record.allowNegativeUnits || false;
  /**
   * Such a card can still pay when 0 units are left.
   */
  isUnlimited = () => this.isUnitType() && this.allowNegativeUnits();

  getValidUntil = () => this.record.validUntil || '';
  hasValidUntil = () => this.getValidUntil() !== '';
  isValid = () => this.record.isValid || false;
  getValidForProducts = () => this.record.validForProducts;
  /**
   * A card without a list of products is valid for none.
   */
  isValidForProduct = (productId: number) => this.getValidForProducts()?.some(({ id }) => id === productId) ?? false;

  /** Accepts a card that is no longer valid, unless `requireValid` is true. */
  canPayForProductUsingAUnit = (productId: number, requireValid = false) =>
    this.isUnitType() &&
    (this.getUnitsLeft() !== 0 || this.isUnlimited()) &&
    this.isValidForProduct(productId) &&
    (!requireValid || this.isValid());

  /**
   * An amount card passes without a look at the order, even if there is none. Any other card needs
   * at least one of its products in the order, but not all items have to match.
   */
  canPayForOrderByValueCard = (order: Order | null | undefined) =>
    this.isAmountType() || checkProductsInOrder(order, this.getValidForProducts() ?? []);

  /**
   * The order of the cards matters, because the first suitable one wins. Returns null if no card
   * fits or the list is missing.
   */
  static findOneWhereCanPayForProductUsingAUnit = (
    cards: VyrValueCard[] | null | undefined,
    productId: number,
    requireValid = false,
  ) => cards?.find((card) => card.canPayForProductUsingAUnit(productId, requireValid)) ?? null;
}

export const useMemoizedValueCardList = createModelListHook(VyrValueCard);
