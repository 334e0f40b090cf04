import { createAction } from '@reduxjs/toolkit';
import type { InstallationMessage } from '../../models/records';
import { operation } from '../operation';

/** The texts of one list for one facility, and whether they are "temporary": shown apart from the information page.
 * There are two of each, as neither place waits for what the other has asked. */
const textsOperation = (type: string) => ({
  page: operation<string[], boolean>(type),
  apart: operation<string[], boolean>(type),
});

export const GET_MESSAGES_INFO = textsOperation('GET_MESSAGES_INFO');
export const GET_BOOKING_MESSAGES_INFO = textsOperation('GET_BOOKING_MESSAGES_INFO');

export const GET_CUSTOM_MESSAGES = operation<InstallationMessage[]>('GET_CUSTOM_MESSAGES');
export const GET_MESSAGE = operation<InstallationMessage[]>('GET_MESSAGE');
export const clearTempMessageInfo = createAction('CLEAR_TEMP_MESSAGES_INFO');
