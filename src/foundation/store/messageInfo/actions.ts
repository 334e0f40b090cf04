import { createAction } from '@reduxjs/toolkit';
import type { InstallationMessage } from '../../models/records';
import { operation } from '../operation';

type Texts = { data: string[]; isTempInfo: boolean };

/** Texts of one list for one facility. "Temporary" ones are shown apart from the information page. */
const textsOperation = (type: string) => ({
  started: createAction<boolean>(type),
  succeeded: createAction<Texts>(`${type}_SUCCESS`),
  failed: createAction<boolean>(`${type}_FAILED`),
});

export const GET_MESSAGES_INFO = textsOperation('GET_MESSAGES_INFO');
export const GET_BOOKING_MESSAGES_INFO = textsOperation('GET_BOOKING_MESSAGES_INFO');
export type TextsOperation = typeof GET_MESSAGES_INFO;

export const GET_CUSTOM_MESSAGES = operation<InstallationMessage[]>('GET_CUSTOM_MESSAGES');
export const GET_MESSAGE = operation<InstallationMessage[]>('GET_MESSAGE');
export const clearTempMessageInfo = createAction('CLEAR_TEMP_MESSAGES_INFO');
