/*
 * Picks the card image of a class, service or event from its product, using one shared width.
 */
import { GROUP_ACTIVITY_CENTERED_IMG_WIDTH } from '@/foundation/config/constants';
import {
  extractEventsImage,
  extractGroupActivityCenteredImage,
  extractGroupActivityMainImage,
  extractServiceImage,
  ImageSelectionOptionsFactory,
} from '@/foundation/models/imageAssets';
import type { Product } from '@/foundation/models/records';

const imageOptions = ImageSelectionOptionsFactory.byWidth(GROUP_ACTIVITY_CENTERED_IMG_WIDTH);

/**
 * The main image is used only if the centered one is null or undefined. The product may be
 * undefined while it isn't known.
 */
export const getClassImage = (product?: Product) =>
  extractGroupActivityCenteredImage(product, imageOptions) ?? extractGroupActivityMainImage(product, imageOptions);
export const getServiceImage = (product?: Product) => extractServiceImage(product, imageOptions);
export const getEventImage = (product?: Product) => extractEventsImage(product, imageOptions);
