import { BusinessUnitsService } from '../../api/BusinessUnitsService';
import { MessagesService } from '../../api/MessagesService';
import { BOOKING_INFO_ENDPOINTS, INFO_ENDPOINTS } from '../../config/constants';
import { logProblem } from '../../util/log';
import type { AppThunk } from '../types';
import {
  GET_BOOKING_MESSAGES_INFO,
  GET_CUSTOM_MESSAGES,
  GET_MESSAGE,
  GET_MESSAGES_INFO,
  type TextsOperation,
} from './actions';

const fetchTexts =
  ({ started, succeeded, failed }: TextsOperation, types: readonly string[]) =>
  (businessUnitId: number, isTempInfo = false, noCache = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(started(isTempInfo));
    try {
      const answers = await Promise.all(
        types.map((type) => BusinessUnitsService.getMessagesForBusinessUnit(businessUnitId, type, noCache)),
      );
      dispatch(succeeded({ data: answers.map((messages) => messages?.[0]?.body ?? ''), isTempInfo }));
    } catch (error) {
      logProblem('The information texts could not be fetched:', error);
      dispatch(failed(isTempInfo));
    }
  };

export const getMessagesInfo = fetchTexts(GET_MESSAGES_INFO, INFO_ENDPOINTS);
export const getBookingMessagesInfo = fetchTexts(GET_BOOKING_MESSAGES_INFO, BOOKING_INFO_ENDPOINTS);

export const getCustomMessages = (type: string, businessUnitId: number) =>
  GET_CUSTOM_MESSAGES.run(() => BusinessUnitsService.getMessagesForBusinessUnit(businessUnitId, type));

export const getMessage = (type: string, businessUnitId?: number | null) =>
  GET_MESSAGE.run(() => MessagesService.getMessage(type, businessUnitId));
