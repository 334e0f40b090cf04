import { BusinessUnitsService } from '../../api/BusinessUnitsService';
import { MessagesService } from '../../api/MessagesService';
import { BOOKING_INFO_ENDPOINTS, INFO_ENDPOINTS } from '../../config/constants';
import { GET_BOOKING_MESSAGES_INFO, GET_CUSTOM_MESSAGES, GET_MESSAGE, GET_MESSAGES_INFO } from './actions';

/** Creates a function that loads a facility's texts of the given types. A missing text becomes an empty one. */
const createLoadTexts =
  ({ page, temporary }: typeof GET_MESSAGES_INFO, types: readonly string[]) =>
  (businessUnitId: number, isTempInfo = false, noCache = false) =>
    (isTempInfo ? temporary : page).runLatest(async () => {
      const messageLists = await Promise.all(
        types.map((type) => BusinessUnitsService.getMessagesForBusinessUnit(businessUnitId, type, noCache)),
      );
      return messageLists.map((messages) => messages?.[0]?.body ?? '');
    }, isTempInfo); // tells the reducer which of the two operations this is

export const getMessagesInfo = createLoadTexts(GET_MESSAGES_INFO, INFO_ENDPOINTS);
export const getBookingMessagesInfo = createLoadTexts(GET_BOOKING_MESSAGES_INFO, BOOKING_INFO_ENDPOINTS);

export const getCustomMessages = (type: string, businessUnitId: number) =>
  GET_CUSTOM_MESSAGES.runLatest(() => BusinessUnitsService.getMessagesForBusinessUnit(businessUnitId, type));

export const getMessage = (type: string, businessUnitId?: number | null) =>
  GET_MESSAGE.runLatest(() => MessagesService.getMessage(type, businessUnitId));
