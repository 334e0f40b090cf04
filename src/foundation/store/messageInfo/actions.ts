import { createAction } from '@reduxjs/toolkit';
import type { InstallationMessage } from '../../models/records';
import { operation } from '../operation';

/** Creates two operations that load a facility's texts: `page` for texts that stay in the store, such as those of the
 * Info tab, and `temporary` for a page that clears them when it closes. With a single operation, each load would
 * discard the other one's response.
 *
 * Both operations have the same action types, so they also pass a boolean to the reducer: whether the texts are
 * temporary. */
const createTextsOperations = (type: string) => ({
  page: operation<string[], boolean>(type),
  temporary: operation<string[], boolean>(type),
});

export const GET_MESSAGES_INFO = createTextsOperations('GET_MESSAGES_INFO');
export const GET_BOOKING_MESSAGES_INFO = createTextsOperations('GET_BOOKING_MESSAGES_INFO');

export const GET_CUSTOM_MESSAGES = operation<InstallationMessage[]>('GET_CUSTOM_MESSAGES');
export const GET_MESSAGE = operation<InstallationMessage[]>('GET_MESSAGE');
export const clearTempMessageInfo = createAction('CLEAR_TEMP_MESSAGES_INFO');
