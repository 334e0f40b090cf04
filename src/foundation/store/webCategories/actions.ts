/*
 * Declares the two operations with their result types: the list, and a single category.
 */
import type { WebCategory } from '../../models/records';
import { operation } from '../operation';

export const GET_WEB_CATEGORIES = operation<WebCategory[]>('GET_WEB_CATEGORIES');
export const GET_WEB_CATEGORY = operation<WebCategory>('GET_WEB_CATEGORY');
