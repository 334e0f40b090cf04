import type { BusinessUnit, GroupActivity, InstallationMessage, PaymentMethod } from '../models/records';
import { path } from './address';
import { extractDataFromResponse } from './BaseApiService';
import { MemberApiService } from './ClubApiService';

class BusinessUnitsApi extends MemberApiService {
  getBusinessUnits = () => extractDataFromResponse(this.get<BusinessUnit[]>('/businessunits'));

  getMessagesInfo = (type: string) => extractDataFromResponse(this.get<InstallationMessage[]>(path`/messages/${type}`));

  getMessagesForBusinessUnit = (businessUnit: number, type: string, noCache = false) =>
    extractDataFromResponse(this.get<InstallationMessage[]>(path`/messages/${type}`, { businessUnit }, { noCache }));

  getGroupActivity = (businessUnitId: number, groupActivityId: number, noCache = false) =>
    extractDataFromResponse(
      this.get<GroupActivity>(path`/businessunits/${businessUnitId}/groupactivities/${groupActivityId}`, undefined, {
        noCache,
      }),
    );

  getPaymentMethods = (businessUnitId: number) =>
    extractDataFromResponse(this.get<PaymentMethod[]>(path`/businessunits/${businessUnitId}/paymentmethods`));

  getPaymentMethodsForOrder = (businessUnitId: number, order: number) =>
    extractDataFromResponse(
      this.get<PaymentMethod[]>(path`/businessunits/${businessUnitId}/paymentmethods`, { order }),
    );
}

export const BusinessUnitsService = new BusinessUnitsApi();
