/*
 * Describes the settings that switch a club's features on or off and set their limits. It is a
 * type without any code, so nothing here checks the values or fills in missing ones. To show a
 * price in the alternative currency, divide it by `exchangeRate`: at 7.5, a price of 150 becomes
 * 20.
 */
import type { PaymentAlternative } from './enums';

/** The settings of a club. Each of its facilities can override them. */
export type ClubSettings = {
  showGroupActivitiesMaxDaysAhead: number;
  internetHideOldGroupActivities: boolean;
  filterGroupActivitiesByInstructor: boolean;
  showAvailableSlots: boolean;
  showNumberOfParticipants: boolean;
  showGroupActivityEmployeeResourceNames: boolean;
  showGroupActivityRoomResourceNames: boolean;
  allowReleaseSuspension: boolean;

  showAvailableEventSlots: boolean;
  allowSetParticipantsForEvent: boolean;
  requireSsnForAgeCheckFromEvent: boolean;
  requireSsnWithPersonConnectionFromEvent: boolean;
  allowCancelServiceBooking: boolean;
  allowCancelDebitedServiceBooking: boolean;

  /**
   * Services and events have separate settings, so code for one must not read the other's.
   */
  paymentAlternativeService: PaymentAlternative;
  paymentAlternativeEvent: PaymentAlternative;
  couponsEnabled: boolean;
  payWithValueCardEnabled: boolean;
  hideInvalidValueCards: boolean;
  showInvoicesPage: boolean;
  showReceipts: boolean;
  /** A second currency in which prices are shown, too. `exchangeRate` is what one unit of it costs in the club's own
   * currency: 7.5 for euros in Denmark. */
  alternativeCurrencyType: { currencyCode: string; exchangeRate: number };

  enablePasswordPolicies: boolean;
  /**
   * The type doesn't keep the minimum below the maximum.
   */
  customerPasswordMinimumLength: number;
  customerPasswordMaximumLength: number;
  customerPasswordLifetimeValue: number;
  customerMaxWrongLoginAttempts: number;

  allowInternetCustomerRegistration: boolean;
  showSubscriptionTerms: boolean;
  defaultPersonAllowEmail: boolean;
  defaultPersonAllowSms: boolean;
  defaultPersonAllowMail: boolean;
  underskriftBeforePurchase: boolean;
  /**
   * Mind the direction: true makes registration stricter here, but looser in the
   * `allowRegistrationWithout...` fields below.
   */
  requireSsnForCustomerRegistration: boolean;
  allowRegistrationWithoutSsnOrBirthDate: boolean;
  allowRegistrationWithoutSex: boolean;
  allowRegistrationWithoutAddress: boolean;
  allowRegistrationWithoutMobile: boolean;
  registerCustomerMinAge: number;
  signAutogiroMinAge: number;
  youthMaxAge: number;
  ageAvoidParentalConsent: number;
  /**
   * This is a string, not a `Date`, so it needs parsing before it is compared with one.
   */
  requireAcceptRegTermsIfNotDoneAfter: string;

  showTrainingStatistics: boolean;
  showCustomerImage: boolean;
  changeFirstNameOnWeb: boolean;
  changeLastNameOnWeb: boolean;
  changeEmailOnWeb: boolean;
  changeBirthDateOnWeb: boolean;
  beaconIdentifier: string;
  beaconUUID: string;
  daysBetweenSwitchingPassageDevice: number;
  googleAnalyticsTrackingCode: string;
};
