import type { BusinessUnit, GroupActivity, InstallationMessage, PaymentMethod } from '../models/records';
import { path } from './address';
import { extractList, extractRecord } from './BaseApiService';
import { MemberApiService } from './ClubApiService';

class BusinessUnitsApi extends MemberApiService {
  getBusinessUnits = () => extractList(this.get<BusinessUnit[]>('/businessunits'));

  getMessagesInfo = (type: string) => extractList(this.get<InstallationMessage[]>(path`/messages/${type}`));

  getMessagesForBusinessUnit = (businessUnit: number, type: string, noCache = false) =>
    extractList(this.get<InstallationMessage[]>(path`/messages/${type}`, { businessUnit }, { noCache }));

  getGroupActivity = (businessUnitId: number, groupActivityId: number, noCache = false) =>
    extractRecord(
      this.get<GroupActivity>(path`/businessunits/${businessUnitId}/groupactivities/${groupActivityId}`, undefined, {
        noCache,
      }),
    );

  getPaymentMethods = (businessUnitId: number) =>
    extractList(this.get<PaymentMethod[]>(path`/businessunits/${businessUnitId}/paymentmethods`));

  getPaymentMethodsForOrder = (businessUnitId: number, order: number) =>
    extractList(this.get<PaymentMethod[]>(path`/businessunits/${businessUnitId}/paymentmethods`, { order }));
}

export const BusinessUnitsService = new BusinessUnitsApi();
