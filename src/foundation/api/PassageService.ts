import type { Named } from '../models/records';
import { extractDataFromResponse } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { path } from './urls';

class PassageApi extends MemberApiService {
  /** Returns the card reader at the beacon with these numbers, or undefined if there is none. */
  getPassageReaders = (major: number, minor: number) =>
    extractDataFromResponse(this.get<Partial<Named>>('/passagereaders', { major, minor }));

  unlockPassageEntry = (customerId: number, cardReader: number, printTicket = true) =>
    extractDataFromResponse(
      this.postWithAuth(path`/customers/${customerId}/passagetries`, undefined, { cardReader, printTicket }),
    );
}

export const PassageService = new PassageApi();
