/*
 * Reads business units and their messages, group activities and payment methods from the club's
 * server. The requests go through plain `get`, so none of them sends the member's token, although
 * the base class offers that.
 */
import type { BusinessUnit, GroupActivity, InstallationMessage, PaymentMethod } from '../models/records';
import { extractList, extractRecord } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { path, type QueryParams } from './urls';
import { withDefaults, withListDefaults } from './withDefaults';

class BusinessUnitsApi extends MemberApiService {
  getBusinessUnits = () => extractList(this.get<BusinessUnit[]>('/businessunits'));

  getMessagesInfo = (type: string) => extractList(this.get<InstallationMessage[]>(path`/messages/${type}`));

  getMessagesForBusinessUnit = (businessUnit: number, type: string, noCache = false) =>
    extractList(this.get<InstallationMessage[]>(path`/messages/${type}`, { businessUnit }, { noCache }));

  /**
   * The response is awaited first because `withDefaults` is given the record itself here, not a
   * promise. The default business unit is built from the argument: for unit 3 it is `{ id: 3 }`.
   */
  getGroupActivity = async (businessUnitId: number, groupActivityId: number, noCache = false) => {
    const url = path`/businessunits/${businessUnitId}/groupactivities/${groupActivityId}`;
    const groupActivity = await extractRecord(this.get<GroupActivity>(url, undefined, { noCache }));
    return withDefaults(groupActivity, { businessUnit: { id: businessUnitId } });
  };

  getPaymentMethods = (businessUnitId: number) => this.fetchPaymentMethods(businessUnitId);

  getPaymentMethodsForOrder = (businessUnitId: number, order: number) =>
    this.fetchPaymentMethods(businessUnitId, { order });

  /**
   * Both payment method requests end here, so their results have the same shape. Without an order,
   * `query` stays undefined.
   */
  private fetchPaymentMethods(businessUnitId: number, query?: QueryParams) {
    const url = path`/businessunits/${businessUnitId}/paymentmethods`;
    return withListDefaults(extractList(this.get<PaymentMethod[]>(url, query)), {}, 'type');
  }
}

export const BusinessUnitsService = new BusinessUnitsApi();
