/** Lists all action creators of the app, to look them up. Don't import from here: that loads the code of every
 * feature. */

export { resetDeleteCustomer } from '@/features/accounts/store/customer/actions';
export * from '@/features/accounts/store/customer/operations';
export * from '@/features/accounts/store/ownDefinedParameters/operations';
export {
  clearCustomerForSubscriptionConfirmPage,
  clearIDontHaveSSN,
  clearIDontHaveSSNInput,
  clearPersonalData,
  clearSelectedBusinessUnit,
  clearSelectedSubscription,
  clearSignatureCasesInfo,
  clearSSNData,
  clearSubscriptionSignLinkInMySubscriptions,
  clearValidation,
  resetSubscriptionFilters,
  setIDontHaveSSN,
  setIDontHaveSSNInput,
  setPersonalDataFilledValues,
  setSelectedBusinessUnit,
  setSelectedCustomerType,
  setSelectedPaymentPlan,
  setSelectedSubscription,
  setSelectedSubscriptionCategory,
} from '@/features/accounts/store/subscription/actions';
export * from '@/features/accounts/store/subscription/operations';
export { resetGetBookingsLoadingState } from '@/features/classes/store/bookings/actions';
export * from '@/features/classes/store/bookings/operations';
export {
  clearBookGroupActivityWithValueCardData,
  clearGroupActivities,
  clearGroupActivityForDetailPage,
  clearSelectedGroupActivity,
  emptyGroupActivities,
  resetFalse,
  resetFilter,
  resetGroupClassFilters,
  setDateRangeFilter,
  setGroupClassFilter,
  setGroupFacilityFilter,
  setGroupInstructorFilter,
  triggerClassTab,
} from '@/features/classes/store/groupActivities/actions';
export * from '@/features/classes/store/groupActivities/operations';
export {
  clarNoShowFeeOrderDetails,
  clearCreateOrderErrors,
  clearEventsParticipantsConditions,
  clearOrderForSubscription,
  clearOrdersErrorMessages,
  clearSignatureCaseInfoForReceipt,
  resetCart,
  resetCreatedOrder,
  resetReservationForOrder,
  resetSubscriptionsOrderUpdateStatus,
  resetValueCardModals,
} from '@/features/commerce/store/orders/actions';
export * from '@/features/commerce/store/orders/cartOperations';
export * from '@/features/commerce/store/orders/operations';
export { createOrUpdateSubscriptionOrder } from '@/features/commerce/store/orders/subscriptionOrder';
export { clearServiceData, resetResourcePrices } from '@/features/commerce/store/products/actions';
export * from '@/features/commerce/store/products/operations';
export {
  removeAllServiceOptions,
  removeAllTimeOptions,
  removeFacilityOption,
  removeServiceOption,
  removeTimeOption,
  resetPaymentCertificate,
  resetPaymentLink,
  resetServiceCancellationState,
  setAllServiceOptions,
  setAllTimeOptions,
  setFacilityOptions,
  setPaymentLink,
  setServiceOptions,
  setTimeOptions,
  updateServiceAvailableSlots,
} from '@/features/commerce/store/services/actions';
export * from '@/features/commerce/store/services/operations';
export { clearSsnErrors } from '@/features/events-services/store/events/actions';
export * from '@/features/events-services/store/events/operations';
export { setAvailableBeacons } from '@/features/explore/store/passages/actions';
export * from '@/features/explore/store/passages/operations';
export * from '@/features/explore/store/webCategories/operations';
export { clearReceiptData } from '@/features/purchases/store/receipts/actions';
export * from '@/features/purchases/store/receipts/operations';
export {
  ensureAccount,
  logInIfAccountExists,
  prepareMembershipPayment,
  prepareSigning,
} from '@/features/sign-up/store/joining/operations';
export {
  clearAutogiroSignLinkInMyPaymentDetails,
  clearAvtalegiroConsentInMySubscriptions,
  clearAvtalegiroDataForReceiptAction,
  clearAvtalegiroLinkInMyPaymentDetails,
  clearBankLookupDetailsForMyPaymentDetails,
  clearCardConsentLinkInMyPaymentDetails,
  clearDirectDebitDetails,
  clearRequiredActionsForMyPages,
  clearUpdatingSwedishDirectDebitInfoInPaymentDetails,
  updateDirectDebitDetails,
} from '@/features/sign-up/store/payment/actions';
export * from '@/features/sign-up/store/payment/operations';
export {
  clearAppDataStatus,
  setPreferredBusinessUnits,
  setPreferredRegion,
  setProviderCode,
  updateAppLanguageAction,
  updateGuestUserAction,
} from './app/actions';
export { handleDynamicLink } from './app/dynamicLinks';
export {
  changeProvider,
  clearAppInfo,
  getAppUrlFromZorvat,
  loadBookingTerms,
  loadCompanies,
  loadInitialData,
  loadProviderCode,
  refreshAppInfo,
  retrieveAppInfoFromAsyncStore,
  set24HourFormatStatus,
} from './app/operations';
export { clearAuthErrors, clearUpdateCustomerData, resetTokenStatus } from './auth/actions';
export * from './auth/operations';
export { clearPaymentMethods, selectBusinessUnit, selectBusinessUnitCity } from './businessUnits/actions';
export * from './businessUnits/operations';
export { clearTempMessageInfo } from './messageInfo/actions';
export * from './messageInfo/operations';
export * from './toasts/actions';
