import { createModelHook, IdentifiedModel } from './RecordModel';
import type { Order } from './records';

export class VyrOrder extends IdentifiedModel<Order> {
  getCustomerId = () => this.record.customer?.id || 0;
  isAnonymous = () => this.getCustomerId() === 0;
  getLeftToPayAmount = () => this.record.leftToPay?.amount || 0;
  /** True while the order is still a cart: neither paid nor confirmed. */
  isPreliminary = () => this.record.preliminary || false;

  getNoOfArticleItems = () => this.record.articleItems?.length || 0;
  getNoOfValueCardItems = () => this.record.valueCardItems?.length || 0;
  getNoOfServiceItems = () => this.record.serviceItems?.length || 0;
  getNoOfEventItems = () => this.record.eventItems?.length || 0;
  getNoOfGroupActivities = () => this.record.groupActivityItems?.length || 0;
  getNoOfEntryItems = () => this.record.entryItems?.length || 0;

  getItemCount = () => this.getItemCountForCart() + this.getNoOfArticleItems() + this.getNoOfEntryItems();
  isEmpty = () => this.getItemCount() === 0;

  /** Counts the items that the cart page shows. Articles, entries and subscriptions are bought on other pages. */
  getItemCountForCart = () =>
    this.getNoOfValueCardItems() +
    this.getNoOfServiceItems() +
    this.getNoOfEventItems() +
    this.getNoOfGroupActivities();
  isItemsForCartEmpty = () => this.getItemCountForCart() === 0;
}

export const useMemoizedOrder = createModelHook(VyrOrder);
