/*
 * Fetches a customer's group activity, service and event bookings with the member's token, and
 * hands defaults for the related records to the list helper.
 */
import type { EventBooking, Period, ServiceBooking } from '../models/records';
import { extractList } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { CustomersService } from './CustomersService';
import { path, periodQuery } from './urls';
import { unnamedRecord, withListDefaults } from './withDefaults';

export class BookingsApi extends MemberApiService {
  /**
   * The arrow function keeps `CustomersService` as its `this`, so the request goes out through
   * that instance. The field is read while `BookingsApi` is constructed, so `CustomersService`
   * must exist by then.
   */
  getGroupActivityBookings = CustomersService.getGroupActivityBookings;

  getServiceBookings = (customerId: number) =>
    withListDefaults(
      extractList(this.getWithAuth<ServiceBooking[]>(path`/customers/${customerId}/bookings/services`)),
      {
        serviceProduct: unnamedRecord,
      },
    );

  /**
   * Without a `period`, both bounds reach `periodQuery` as undefined.
   */
  getEventsBookings = (customerId: number, period?: Period) =>
    withListDefaults(
      extractList(
        this.getWithAuth<EventBooking[]>(
          path`/customers/${customerId}/bookings/events`,
          periodQuery(period?.start, period?.end),
        ),
      ),
      { event: unnamedRecord, participants: [] },
      'businessUnit',
    );
}

export const BookingsService = new BookingsApi();
