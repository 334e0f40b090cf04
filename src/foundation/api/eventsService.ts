import type { ClubEvent, EventBooking, EventProduct, Period } from '../models/records';
import { path, periodQuery } from './address';
import { extractDataFromResponse } from './BaseApiService';
import { MemberApiService } from './ClubApiService';

class EventsApi extends MemberApiService {
  getEventsList = (businessUnitId: number, webCategory: number | null | undefined, { start, end }: Period) =>
    extractDataFromResponse(
      this.get<ClubEvent[]>(path`/businessunits/${businessUnitId}/events`, { ...periodQuery(start, end), webCategory }),
    );

  getEventBookings = (customerId: number, period?: Period) =>
    extractDataFromResponse(
      this.getWithAuth<EventBooking[]>(
        path`/customers/${customerId}/bookings/events`,
        periodQuery(period?.start, period?.end),
      ),
    );

  getEventsProductList = (businessUnit?: number | null, webCategory?: number | null) =>
    extractDataFromResponse(this.get<EventProduct[]>('/products/events', { businessUnit, webCategory }));

  getSpecificEventDetails = (businessUnitId: number, eventId: number) =>
    extractDataFromResponse(this.get<ClubEvent>(path`/businessunits/${businessUnitId}/events/${eventId}`));

  getSpecificEventProduct = (businessUnit: number, eventProductId: number) =>
    extractDataFromResponse(this.get<EventProduct>(path`/products/events/${eventProductId}`, { businessUnit }));
}

export const eventsService = new EventsApi();
