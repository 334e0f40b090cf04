import type { PictureSource } from './MImage';

/** Shown where a record has no picture of its own. */
export const SERVICE_HEADER_PLACEHOLDER: PictureSource = require('@/assets/images/placeholders/service_image.png');
export const PROFILE_PLACEHOLDER: PictureSource = require('@/assets/images/placeholders/profile_image.png');
export const WEB_CATEGORY_PLACEHOLDER: PictureSource = require('@/assets/images/placeholders/category_image.png');
export const BOOKING_CARD_PLACEHOLDER: PictureSource = require('@/assets/images/placeholders/image_strip.png');
