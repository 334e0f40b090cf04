/*
 * Bundled images to show where a real one is missing. Each `require` needs a literal path, because
 * the bundler resolves it at build time.
 */
import type { ImageSource } from './MImage';

export const SERVICE_HEADER_PLACEHOLDER: ImageSource = require('@/assets/images/placeholders/service_image.png');
export const PROFILE_PLACEHOLDER: ImageSource = require('@/assets/images/placeholders/profile_image.png');
export const WEB_CATEGORY_PLACEHOLDER: ImageSource = require('@/assets/images/placeholders/category_image.png');
export const BOOKING_CARD_PLACEHOLDER: ImageSource = require('@/assets/images/placeholders/image_strip.png');
