import type { EventBooking, Period, ServiceBooking } from '../models/records';
import { path, periodQuery } from './address';
import { extractList } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { CustomersService } from './CustomersService';
import { fillList, nameless } from './fillGaps';

export class BookingsApi extends MemberApiService {
  getGroupActivityBookings = CustomersService.getGroupActivityBookings;

  getServiceBookings = (customerId: number) =>
    fillList(extractList(this.getWithAuth<ServiceBooking[]>(path`/customers/${customerId}/bookings/services`)), {
      serviceProduct: nameless,
    });

  getEventsBookings = (customerId: number, period?: Period) =>
    fillList(
      extractList(
        this.getWithAuth<EventBooking[]>(
          path`/customers/${customerId}/bookings/events`,
          periodQuery(period?.start, period?.end),
        ),
      ),
      { event: nameless, participants: [] },
      'businessUnit',
    );
}

export const BookingsService = new BookingsApi();
