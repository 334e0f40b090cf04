import type { PaymentAlternative } from './enums';

/** What a club decides, for the whole installation or for one of its facilities. */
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

  paymentAlternativeService: PaymentAlternative;
  paymentAlternativeEvent: PaymentAlternative;
  couponsEnabled: boolean;
  payWithValueCardEnabled: boolean;
  hideInvalidValueCards: boolean;
  showInvoicesPage: boolean;
  showReceipts: boolean;
  /** `exchangeRate` is how much of the club's currency makes one of the other. */
  alternativeCurrencyType: { currencyCode: string; exchangeRate: number };

  enablePasswordPolicies: boolean;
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
  requireSsnForCustomerRegistration: boolean;
  allowRegistrationWithoutSsnOrBirthDate: boolean;
  allowRegistrationWithoutSex: boolean;
  allowRegistrationWithoutAddress: boolean;
  allowRegistrationWithoutMobile: boolean;
  registerCustomerMinAge: number;
  signAutogiroMinAge: number;
  youthMaxAge: number;
  ageAvoidParentalConsent: number;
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
