import { BusinessUnitsService } from '../../api/BusinessUnitsService';
import { MessagesService } from '../../api/MessagesService';
import { BOOKING_INFO_ENDPOINTS, INFO_ENDPOINTS } from '../../config/constants';
import { logProblem } from '../../util/log';
import { tellWithinSession } from '../operation';
import type { AppThunk } from '../types';
import {
  GET_BOOKING_MESSAGES_INFO,
  GET_CUSTOM_MESSAGES,
  GET_MESSAGE,
  GET_MESSAGES_INFO,
  type TextsOperation,
} from './actions';

const fetchTexts = ({ started, succeeded, failed }: TextsOperation, types: readonly string[]) => {
  /** Of the information page, and of what shows apart from it: texts of any other facility come too late. */
  const wantedUnits = { page: 0, apart: 0 };

  /** Answers whether the texts have come. */
  return (businessUnitId: number, isTempInfo = false, noCache = false): AppThunk<Promise<boolean>> =>
    async (dispatch, getState) => {
      const tell = tellWithinSession(dispatch, getState);
      const place = isTempInfo ? 'apart' : 'page';
      wantedUnits[place] = businessUnitId;
      dispatch(started(isTempInfo));
      const attempt = async () => {
        const answers = await Promise.all(
          types.map((type) => BusinessUnitsService.getMessagesForBusinessUnit(businessUnitId, type, noCache)),
        );
        return succeeded({ data: answers.map((messages) => messages?.[0]?.body ?? ''), isTempInfo });
      };
      const outcome = await attempt().catch((error: unknown) => {
        logProblem('The information texts could not be fetched:', error);
        return failed(isTempInfo);
      });
      if (wantedUnits[place] === businessUnitId) tell(outcome);
      return succeeded.match(outcome);
    };
};

export const getMessagesInfo = fetchTexts(GET_MESSAGES_INFO, INFO_ENDPOINTS);
export const getBookingMessagesInfo = fetchTexts(GET_BOOKING_MESSAGES_INFO, BOOKING_INFO_ENDPOINTS);

export const getCustomMessages = (type: string, businessUnitId: number) =>
  GET_CUSTOM_MESSAGES.runLatest(() => BusinessUnitsService.getMessagesForBusinessUnit(businessUnitId, type));

export const getMessage = (type: string, businessUnitId?: number | null) =>
  GET_MESSAGE.runLatest(() => MessagesService.getMessage(type, businessUnitId));
