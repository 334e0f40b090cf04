import { RecordModel } from './RecordModel';
import type { GroupActivityBooking, Money } from './records';

/** A booked class, or a place on a class's waiting list. A place on a waiting list never has a price, even if the
 * record contains one. */
export class VyrGroupActivityBooking extends RecordModel<GroupActivityBooking> {
  getId = () => {
    const type = this.getType();
    return (type && this.record[type]?.id) || 0;
  };

  getType = () => this.record.type || null;
  isWaitingList = () => this.getType() === 'waitingListBooking';
  isGroupActivity = () => this.getType() === 'groupActivityBooking';

  isDebited = () => (this.isGroupActivity() && this.record.isDebited) || false;
  getPrice = () => (this.isGroupActivity() && this.record.price) || null;
  getRefundablePrice = () => (this.isDebited() && this.getPrice()?.amount ? this.getPrice() : null);
  canRefund = () => this.getRefundablePrice() !== null;

  getFormattedRefundablePrice = (format: (price: Money) => string) => {
    const price = this.getRefundablePrice();
    return price ? format(price) : '';
  };
}
