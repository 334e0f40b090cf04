/*
 * Reads a club's events, its event products and a member's event bookings. The requests made here
 * go out without a token; the bookings and the single product are delegated to BookingsService and
 * ProductsService.
 */
import type { ClubEvent, EventProduct, Period } from '../models/records';
import { extractList, extractRecord } from './BaseApiService';
import { BookingsService } from './BookingsService';
import { MemberApiService } from './ClubApiService';
import { ProductsService } from './ProductsService';
import { path, periodQuery } from './urls';

class EventsApi extends MemberApiService {
  getEventsList = (businessUnitId: number, webCategory: number | null | undefined, { start, end }: Period) =>
    extractList(
      this.get<ClubEvent[]>(path`/businessunits/${businessUnitId}/events`, { ...periodQuery(start, end), webCategory }),
    );

  /**
   * Read when the object is created, so BookingsService must be initialised by then.
   */
  getEventBookings = BookingsService.getEventsBookings;

  getEventsProductList = (businessUnit?: number | null, webCategory?: number | null) =>
    extractList(this.get<EventProduct[]>('/products/events', { businessUnit, webCategory }));

  getSpecificEventDetails = (businessUnitId: number, eventId: number) =>
    extractRecord(this.get<ClubEvent>(path`/businessunits/${businessUnitId}/events/${eventId}`));

  /**
   * The two numbers change places here: ProductsService takes the product first.
   */
  getSpecificEventProduct = (businessUnit: number, eventProductId: number) =>
    ProductsService.getBookedEventProduct(eventProductId, businessUnit);
}

export const eventsService = new EventsApi();
