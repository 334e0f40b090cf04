/*
 * Looks up banks, and reads, checks and stores a customer's direct debit consents for Swedish,
 * Norwegian and Danish bank accounts. The Swedish calls share one function that builds the body,
 * so checking and saving send the same data. Reading consents is left to CustomersService. Except
 * for the bank lookup and the check of a new Swedish consent, the requests carry the member's
 * token.
 */
import type { BankLookupResult } from '../models/records';
import { extractDataFromResponse, extractRecord } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { CustomersService } from './CustomersService';
import { path } from './urls';

type SwedishConsent = { accountNumber: string; clearingNumber: string; company: number; ssn: string };

/**
 * The two account numbers go nested into `bankAccount`, but `company` and `ssn` stay beside it.
 */
const createSwedishConsentData = ({ accountNumber, clearingNumber, company, ssn }: SwedishConsent) => ({
  bankAccount: { accountNumber, clearingNumber },
  company,
  ssn,
});

class PaymentApi extends MemberApiService {
  lookupBank = (bankClearing: string) =>
    extractRecord(this.get<BankLookupResult>('/services/banklookup', { bankClearing }));

  /**
   * Reads the function once, when PaymentService is created, so CustomersService must already
   * exist when this module runs.
   */
  fetchDirectDebitSE = CustomersService.getSwedishDirectDebitConsentsForCustomer;

  addDirectDebitForSE = (
    customerId: number,
    accountNumber: string,
    clearingNumber: string,
    company: number,
    ssn: string,
  ) =>
    extractDataFromResponse(
      this.postWithAuth(
        path`/customers/${customerId}/consents/sedirectdebits`,
        undefined,
        createSwedishConsentData({ accountNumber, clearingNumber, company, ssn }),
      ),
    );

  /**
   * `company` and `consentId` are both numbers, so the compiler doesn't notice if they change
   * places. `consentId` goes into the path, `company` into the body.
   */
  updateDirectDebitForSE = (
    customerId: number,
    accountNumber: string,
    clearingNumber: string,
    company: number,
    consentId: number,
    ssn: string,
  ) =>
    extractDataFromResponse(
      this.putWithAuth(
        path`/customers/${customerId}/consents/sedirectdebits/${consentId}`,
        undefined,
        createSwedishConsentData({ accountNumber, clearingNumber, company, ssn }),
      ),
    );

  addDirectDebitForNO = (customerId: number, bankAccount: string) =>
    extractDataFromResponse(
      this.postWithAuth(path`/customers/${customerId}/consents/nodirectdebits`, undefined, { bankAccount }),
    );

  /**
   * Takes `company` before `clearingNumber`, unlike `addDirectDebitForSE`. It sends no token,
   * whereas the check of an existing consent does.
   */
  validateAddDirectDebitSEConsent = (accountNumber: string, company: number, clearingNumber: string, ssn: string) =>
    extractDataFromResponse(
      this.post(
        '/services/validate/consents/sedirectdebits',
        undefined,
        createSwedishConsentData({ accountNumber, clearingNumber, company, ssn }),
      ),
    );

  validateUpdateDirectDebitSEConsent = (
    accountNumber: string,
    company: number,
    clearingNumber: string,
    ssn: string,
    consentId: number,
  ) =>
    extractDataFromResponse(
      this.putWithAuth(
        path`/services/validate/consents/sedirectdebits/${consentId}`,
        undefined,
        createSwedishConsentData({ accountNumber, clearingNumber, company, ssn }),
      ),
    );

  getDirectDebitForDKConsentsForCustomer = CustomersService.getDanishDirectDebitConsentsForCustomer;

  addDirectDebitForDK = (customerId: number, bankRegNumber: string, bankAccountNumber: string, company: number) =>
    extractDataFromResponse(
      this.postWithAuth(path`/customers/${customerId}/consents/dkdirectdebits`, undefined, {
        bankRegNumber,
        bankAccountNumber,
        company,
      }),
    );
}

export const PaymentService = new PaymentApi();
