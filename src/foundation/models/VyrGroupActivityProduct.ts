/*
 * Wraps a class that members can book, with defaults for missing texts, and chooses its picture by
 * width.
 */
import { getScreenSize } from '@/platform/screenSize';
import { extractGroupActivityMainImage, ImageSelectionOptionsFactory } from './imageAssets';
import { createModelHook, IdentifiedModel } from './RecordModel';
import type { GroupActivityProduct } from './records';

export class VyrGroupActivityProduct extends IdentifiedModel<GroupActivityProduct> {
  getName = () => this.record.name || '';
  getDescription = () => this.record.description || '';
  getPrice = () => this.record.price;
  getParticipantsMustPay = () => this.record.participantsMustPay || false;
  /**
   * Checks only that there is a price, not how high it is.
   */
  shouldPay = () => this.getParticipantsMustPay() && Boolean(this.getPrice());

  /**
   * A missing width or 0 means the width of the screen. Returns an empty string if the class has
   * no MAIN image.
   */
  getMainImageUrl = (width?: number) => {
    const options = ImageSelectionOptionsFactory.byWidth(width || getScreenSize().width);
    return extractGroupActivityMainImage(this.record, options)?.contentUrl || '';
  };
}

export const useMemoizedGroupActivityProduct = createModelHook(VyrGroupActivityProduct);
