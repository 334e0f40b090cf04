import type { ClubEvent, EventProduct, Period } from '../models/records';
import { path, periodQuery } from './address';
import { extractDataFromResponse } from './BaseApiService';
import { BookingsService } from './BookingsService';
import { MemberApiService } from './ClubApiService';
import { ProductsService } from './ProductsService';

class EventsApi extends MemberApiService {
  getEventsList = (businessUnitId: number, webCategory: number | null | undefined, { start, end }: Period) =>
    extractDataFromResponse(
      this.get<ClubEvent[]>(path`/businessunits/${businessUnitId}/events`, { ...periodQuery(start, end), webCategory }),
    );

  getEventBookings = BookingsService.getEventsBookings;

  getEventsProductList = (businessUnit?: number | null, webCategory?: number | null) =>
    extractDataFromResponse(this.get<EventProduct[]>('/products/events', { businessUnit, webCategory }));

  getSpecificEventDetails = (businessUnitId: number, eventId: number) =>
    extractDataFromResponse(this.get<ClubEvent>(path`/businessunits/${businessUnitId}/events/${eventId}`));

  getSpecificEventProduct = (businessUnit: number, eventProductId: number) =>
    ProductsService.getBookedEventProduct(eventProductId, businessUnit);
}

export const eventsService = new EventsApi();
