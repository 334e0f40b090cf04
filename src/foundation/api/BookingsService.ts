import type { EventBooking, Period, ServiceBooking } from '../models/records';
import { extractList } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { CustomersService } from './CustomersService';
import { path, periodQuery } from './urls';
import { fillList, nameless } from './withDefaults';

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
