import type { EventBooking, Period, ServiceBooking } from '../models/records';
import { path, periodQuery } from './address';
import { extractList } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { CustomersService } from './CustomersService';

export class BookingsApi extends MemberApiService {
  getGroupActivityBookings = CustomersService.getGroupActivityBookings;

  getServiceBookings = (customerId: number) =>
    extractList(this.getWithAuth<ServiceBooking[]>(path`/customers/${customerId}/bookings/services`));

  getEventsBookings = (customerId: number, period?: Period) =>
    extractList(
      this.getWithAuth<EventBooking[]>(
        path`/customers/${customerId}/bookings/events`,
        periodQuery(period?.start, period?.end),
      ),
    );
}

export const BookingsService = new BookingsApi();
