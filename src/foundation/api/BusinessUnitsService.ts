import type { BusinessUnit, GroupActivity, InstallationMessage, PaymentMethod } from '../models/records';
import { extractList, extractRecord } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { path, type QueryParams } from './urls';
import { fillGaps, fillList } from './withDefaults';

class BusinessUnitsApi extends MemberApiService {
  getBusinessUnits = () => extractList(this.get<BusinessUnit[]>('/businessunits'));

  getMessagesInfo = (type: string) => extractList(this.get<InstallationMessage[]>(path`/messages/${type}`));

  getMessagesForBusinessUnit = (businessUnit: number, type: string, noCache = false) =>
    extractList(this.get<InstallationMessage[]>(path`/messages/${type}`, { businessUnit }, { noCache }));

  getGroupActivity = async (businessUnitId: number, groupActivityId: number, noCache = false) => {
    const address = path`/businessunits/${businessUnitId}/groupactivities/${groupActivityId}`;
    const groupActivity = await extractRecord(this.get<GroupActivity>(address, undefined, { noCache }));
    return fillGaps(groupActivity, { businessUnit: { id: businessUnitId } });
  };

  getPaymentMethods = (businessUnitId: number) => this.findPaymentMethods(businessUnitId);

  getPaymentMethodsForOrder = (businessUnitId: number, order: number) =>
    this.findPaymentMethods(businessUnitId, { order });

  private findPaymentMethods(businessUnitId: number, query?: QueryParams) {
    const address = path`/businessunits/${businessUnitId}/paymentmethods`;
    return fillList(extractList(this.get<PaymentMethod[]>(address, query)), {}, 'type');
  }
}

export const BusinessUnitsService = new BusinessUnitsApi();
