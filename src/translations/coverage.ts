/*
 * Records where a language's table may differ from the English one, as full keys such as
 * "common:selected". The lists are written as compact strings of names per namespace, which two
 * helpers expand when the module loads: `listKeys` takes the names as they are, and
 * `allKeysExcept` turns them into their complement among the English keys. tables.test.ts compares
 * the results with the real tables, so a table and its entry here must change together. An
 * exception that no longer applies fails there just like a gap that isn't listed, except for
 * singular forms ending in `_one`.
 */
import { enUS } from './en-US';
import type { Namespace } from './tables';

/** For each namespace, the names of some of its texts, separated by spaces or line breaks. */
type KeyNames = Partial<Record<Namespace, string>>;

/**
 * Expands names to full keys: `{ common: 'selected occasions' }` becomes `['common:selected',
 * 'common:occasions']`. The pattern picks out runs of letters, digits and underscores, so the
 * indentation and line breaks of the long template strings drop out, but a name with a hyphen or a
 * dot would be split in two. A string without names gives no keys, because `match` then returns
 * null. The compiler checks the namespaces but not the names, so a misspelt name only shows up in
 * the tests. Repetitions are kept, and a name listed twice in a namespace would make the
 * comparison in tables.test.ts fail.
 */
const listKeys = (names: KeyNames) =>
  Object.entries(names).flatMap(([namespace, list]) =>
    (list.match(/\w+/g) ?? []).map((name) => `${namespace}:${name}`),
  );

/**
 * The inverse of `listKeys`, for a language that lacks more texts than it has: here `names` are
 * the texts that do exist in the language. With `orders: 'confirm'`, every English key in `orders`
 * except "orders:confirm" counts as missing, and a namespace that isn't mentioned is missing
 * entirely. A new English text therefore becomes a missing key without a change here. When a text
 * is translated, its name must be added to such a list, whereas it must be removed from a list
 * passed to `listKeys` for `missingKeys`. A name that English doesn't have is ignored silently.
 */
const allKeysExcept = (names: KeyNames) => {
  // Holds full keys instead of bare names, because namespaces share names: German lists
  // `forgotPassword` under both `common` and `loginPage`, which gives two separate entries. With
  // bare names, listing it under one namespace would exclude it from the other as well, and a text
  // that is really missing would go unnoticed. The set also makes repeated names harmless here,
  // unlike in a list that `listKeys` returns directly.
  const excludedKeys = new Set(listKeys(names));
  // Builds each key in the same `namespace:name` form as `listKeys`. The two must stay alike, or
  // the filter would match nothing and every English key would count as missing. Only one level of
  // names is read below each namespace, so plural forms such as `visit_plural` are keys of their
  // own and have to be listed separately. Singular forms ending in `_one` may remain in the
  // result, because the test ignores them among the missing keys. The keys follow the order of the
  // English tables, which doesn't matter to the test, since it sorts both sides.
  return Object.entries(enUS)
    .flatMap(([namespace, texts]) => Object.keys(texts).map((name) => `${namespace}:${name}`))
    .filter((key) => !excludedKeys.has(key));
};

/** The differences between each language and English that are intended. Texts for the `missingKeys` appear in English; the
 * `extraKeys` don't exist in English. */
export const coverage: Record<string, { missingKeys: string[]; extraKeys: string[] }> = {
  'da-DK': {
    missingKeys: listKeys({
      accessibility: 'drawerOption',
      errors: 'CUSTOM_MISSING_PARTICIPANT_DETAILS CUSTOMER_DELETE_NOT_ALLOWED',
    }),
    extraKeys: [],
  },
  'de-DE': {
    missingKeys: allKeysExcept({
      accessibility: `
        backButton backButtonHint backButtonLabel closeButtonHint closeButtonLabel filterButton filterButtonHint
        removeButton resetButton resetButtonHint buttonLabelHint buttonLabel bottomBarHint emptyScreen emptyScreenHint errorMsg errorMsgHint loadingScreen
        loadingScreenHint headerImage headerImageHint infoTitleHint normalLabel descriptionLabel descriptionHint
        viewMore passwordShowHide passwordShowHideHintShow passwordShowHideHintHide emailInput emailInputHint
        passwordInput passwordInputHint codeInputLabel codeInputHint installationPageHint categoryCard categoryCardHint
        featuredCategoryCard profileHeaderImage profileHeaderImageHint barChart statistics infoBlock infoBlockHint
        statisticsHeader logoutButton logoutButtonHint facilityItem facilitySelector facilitySelectorHint dayLabel
        dayHint accessibleMsgClass accessibleMsgBooking accessibleHint filterLabel filterHint detailHeader
        detailHeaderHint dateTime dateTimeHint instructorLabel instructorHint locationLabel locationHint infoLink
        infoLinkHint imageCarousel imageCarouselHint closeButton
      `,
      appTexts: 'appSlogan loginGreeting usernamePlaceholder',
      bluetoothEntrance: `
        change changePrimaryDevice deviceInvalidModalDescription deviceIsNotValid okay phoneNotRegistered
        primaryDeviceChangeFailedText primaryDeviceChangeModalDescription primaryDeviceChangeModalSecondaryDescription
        primaryDeviceChangeSuccessText
      `,
      bookingsPage: 'booked cancelled dropIn inQueue noClassesBookedYet queue upcomingBookings youHaveNotBookAnyClass',
      bookingSuccessPage: 'className goBackToHome yourClassIsBooked',
      common: `
        confirm NO tryAgain loading fetchingBookingsList fetchingClassDetails fetchingClassesList fetchingInformation
        fetchingWebCategories fetchingYourDetails somethingWentWrong pleaseTryAgainLater restart noInternetConnection
        checkNetworkConnection noDataAvailable explore classes myBooking info profile logout areYouWantToLogout
        changeProvider changeProviderModalDescription sameProviderTitle wrongProviderTitle wrongProviderCodeDescription
        chooseCallingCode chooseCountry selectCountry searchByCountryName appSlogan backToLogin bookingDetails
        bookingSuccess facilitiesFilter forgotPassword forgotPasswordSuccess groupActivityDetails groupClassFilter
        iAgree installationSelection instructorFilter logIn loginGreeting usernamePlaceholder
      `,
      errors: `
        CUSTOM_MISSING_LOGIN_CREDENTIALS CUSTOM_MISSING_EMAIL CUSTOM_INCORRECT_PROVIDER_CODE SOMETHING_WENT_WRONG
        INCORRECT_CREDENTIALS_TRY_AGAIN INVALID_INPUT SSN_ALREADY_USED_AS_PAYER_NUMBER CUSTOMER_MISSING_SSN
        CUSTOMER_TYPE_NOT_APPLICABLE FUNCTIONALITY_DISABLED ALREADY_BOOKED ALREADY_ON_WAITING_LIST
        BOOKING_CLASHES_WITH_OTHER_BOOKING BOOKING_NOT_ALLOWED BOOKING_REQUIRES_MEMBERSHIP BOOKING_RULE_PREVENTS_BOOKING
        BOOKING_RULE_PREVENTS_ADDING_TO_WAITING_LIST BOOKING_TERMS_NOT_ACCEPTED
        BOOKING_WAITING_LIST_NOT_ALLOWED_IF_FREE_SLOTS CANNOT_BOOK_CANCELLED_ACTIVITY CUSTOMER_SUSPENDED
        NO_FREE_SLOTS_AVAILABLE TOO_EARLY_TO_BOOK TOO_LATE_TO_BOOK TOO_LATE_TO_BOOK_WAITING_LIST
        TOO_MANY_CONCURRENT_BOOKINGS TOO_MANY_CONCURRENT_WAITING_LISTS TOO_MANY_NOSHOWS UNPAID_INVOICES_EXIST
        CANNOT_CANCEL_ANONYMOUS_ORDER_ITEM CANNOT_CANCEL_DEBITED CANNOT_CANCEL_DEBITED_PRELIMINARY CANNOT_CANCEL_OTHERS
        CANNOT_CANCEL_TICKET_ALREADY_PRINTED CANNOT_CANCEL_UNKNOWN_ERROR TOO_LATE_TO_CANCEL TOO_LATE_TO_CANCEL_RULE
        BOOK_EVENT_INSUFFICIENT_SLOTS BOOK_EVENT_NOT_IN_BOOKING_PERIOD BOOK_EVENT_UNKNOWN_ERROR
        BOOK_SERVICE_INSUFFICIENT_RIGHTS NO_FREE_RESOURCES_AVAILABLE RESOURCE_DOES_NOT_BELONG_TO_BUSINESS_UNIT
        RESOURCE_REQUIREMENT_DELETED RESOURCE_REQUIREMENT_DOES_NOT_CONTAIN_RESOURCE
        RESOURCE_REQUIREMENT_MUST_HAVE_FIXED_LENGTH RESOURCE_REQUIREMENT_NOT_FOUND
        RESOURCE_REQUIREMENT_NOT_SELECTABLE_FROM_INTERNET SELECTED_RESOURCE_NOT_ALLOCATED INCORRECT_PRODUCT_TYPE
        NOTHING_LEFT_TO_PAY ORDER_DELETE_NOT_ALLOWED ORDER_ITEM_BELONG_TO_OTHER_ORDER ORDER_ITEM_DELETE_NOT_ALLOWED
        COUPON_AFTER_VALUE_CARD_RESERVATION COUPON_INVALID_TIME COUPON_NOT_APPLICABLE COUPON_NOT_FOUND_ON_ORDER
        VALUE_CARD_AFTER_GIFTCARD VALUE_CARD_ALREADY_RESERVED VALUE_CARD_EMPTY VALUE_CARD_EXPIRED
        VALUE_CARD_NOT_APPLICABLE VALUE_CARD_NOT_APPLICABLE_FOR_USER VALUE_CARD_WRONG_COMPANY VALUE_CARD_WRONG_CURRENCY
        ALREADY_TERMINATED FAILED_TO_TERMINATE NOT_PAYER_OF_SUBSCRIPTION SUBSCRIPTION_IS_A_CONTRACT
        SUBSCRIPTION_IS_INACTIVE SUBSCRIPTION_HAS_FROZEN_ADDITION CANNOT_FREEZE_DURING_CAMPAIGN
        CANNOT_FREEZE_DURING_FREE_PERIOD CANNOT_ONLY_FREEZE_AN_ADDITION CANNOT_ONLY_UNFREEZE_AN_ADDITION CANNOT_UNFREEZE
        TOO_EARLY_TO_UNFREEZE AUTOGIRO_INVALID_BGC_STATE DIRECT_DEBIT_ALREADY_REGISTERED DIRECT_DEBIT_INSUFFICIENT_AGE
        GYMMUSIK_RETURNED_ERROR
      `,
      explorePage: 'emptyWebCategoriesSubTitle emptyWebCategoriesTitle',
      forgotPasswordPage: 'enterEmail forgotYourPassword prompt resetPassword resetYourPassword',
      forgotPasswordSuccessPage: 'backToLogin forgotYourPassword successMessage',
      groupActivity: `
        all allClasses facilities filterResults groupClasses instructors noClassesToday noClassesTodayAndFindMore
        noResultsFound noResultsSubText reset resultsFound select updating
      `,
      groupActivityDetailsPage: `
        joinButton joinWaitingButton cancelButton dropOUtButton classCancelled classDropInOnlyBooked classFullyBooked
        notFound agreement pleaseAcceptBookingTerms iAgree cancelConfirmation dropOutConfirmation yes waitingListAdded
        successfullyCancelled successfullyRemoved date time fullyBooked viewMore viewLess aboutClass dropInOnly
        dropInOnlyButton dropInSlots fetching informationAndPolicies instructor numInWaitingList positionInWaitingList
      `,
      infoPage: `
        bookingCancellation bookingTerms changeText chooseFacility information noShow openingHours waitingList
      `,
      installationSelectionPage: 'enterProviderCode letsGet pleaseAskProvider proceed started wrongProviderCodeError',
      loginPage: 'forgotPassword hide joinUs login loginPrompt password show',
      orders: 'confirm',
      profilePage: `
        statistics weeks months years noClassesAttendInthisWeek thisWeekLowercase thisMonthLowercase thisYearLowercase
        noOfVisits jan feb mar apr may jun jul aug sep oct nov dec visit visit_plural thisWeek thisMonth thisYear member
        noEnoughClassesAttendToShowData
      `,
    }),
    extraKeys: [],
  },
  'nb-NO': {
    missingKeys: listKeys({
      accessibility: `
        infoButtonLabel infoButtonHint modalCloseButtonLabel modalCloseButtonHint closeModalButton
        closeModalButtonHint confirmButton confirmButtonHint confirmModalTitle confirmModalTitleHint
        navigateSection navigateSectionHint sectionHeaderHint sectionTitleHint headerTitle headerTitleHint seeMoreLabel
        seeMoreHint price emailInputFieldLabel emailInputFieldHint passwordInputFieldLabel passwordInputFieldHint
        dateInputHint dropdownLabel dropdownHint drawerOptionHint countryPicker callingCodePicker selectedCountry
        selectedCallingCode searchByCountry providerCodeInputLabel providerCodeInputHint providerCodeInfoIcon
        pleaseAskProvider providerCodeInput providerCodeView providerCodeViewHint installationScreen proceedButton
        proceedButtonHint changeProviderButtonLabel changeProviderButtonHint forgotPasswordButtonHint loginScreen
        loginScreenHint loginButton loginButtonHint forgotPasswordButton forgotPasswordScreen forgotPasswordScreenHint
        resetPasswordButton resetPasswordButtonHint guestLoginUser guestLoginModal guestLoginModalHint joinUsButton
        joinUsButtonHint guestLoginButton guestLoginButtonHint createAccountButton createAccountButtonHint
        backExploreButton backExploreButtonHint explorePage explorePageHint cartButton cartButtonHint
        showLocalGlobalFeature showLocalGlobalFeatureHint featuredCategoryCardHint cardSubTitle settingsBtn
        settingsBtnHint personalDataTab personalDataTabHint accountInfoTab accountInfoTabHint preferredFacilitiesTab
        preferredFacilitiesTabHint paymentDetailsTab paymentDetailsTabHint transactionsTab transactionsTabHint
        entranceTab entranceTabHint agreementsTab agreementsTabHint mySubscriptionsTab mySubscriptionsTabHint
        myValueCardsTab myValueCardsTabHint logoutModal logoutModalHint preferredFacilityScreen
        preferredFacilityScreenHint preferredFacilityScreenSubText preferredFacilityScreenSubTextHint regionFilterView
        regionFilterViewHint regionBottomDrawerLabel regionBottomDrawerHint selectedFacilitiesList
        selectedFacilitiesListHint facilitiesInRegion facilitiesInRegionHint listOfAllFacilities saveButton
        saveButtonHint preferredFacilityItem preferredFacilityItemHint FacilityFilterView FacilityFilterViewHint
        preferredFacilityPopup preferredFacilityPopupHint filterOptionHint filterResultsButton filterResultsButtonHint
        cartScreen cartScreenHint chosenFacilityView chosenFacilityViewHint removeItemFromCartConfirmModal
        removeItemFromCartConfirmModalHint checkoutButton checkoutButtonHint cartSectionHeader cartSectionHeaderHint
        cartItem cartItemHint confirmOrderScreen confirmOrderScreenHint yourServicesList yourServicesListHint
        yourCartItemHint confirmTotalLabel confirmTotalLabelHint personalDetailView personalDetailViewHint
        customerNameView customerNameViewHint customerPhoneView customerPhoneViewHint customerAddressView
        customerAddressViewHint customerEmailView customerEmailViewHint customerNumberView customerNumberViewHint
        valueCardView valueCardViewHint valueCardPrice subscriptionCardHint subscriptionCardMenu
        subscriptionCardMenuHint subscriptionReadMore subscriptionReadMoreHint subscriptionCardReadMore
        subscriptionDetailModal subscriptionDetailModalHint subscriptionDetailModalBanner
        subscriptionDetailModalBannerHint subscriptionDetailModalDescription subscriptionDetailModalDescriptionHint
        subscriptionDetailModalPriceInfo subscriptionDetailModalPriceInfoHint subscriptionDetailModalTitle
        subscriptionDetailModalTitleHint serviceFilterScreen serviceFilterScreenHint timeFilterOption
        timeFilterOptionHint serviceListScreen serviceListScreenHint serviceBookingCard serviceBookingCardHint
        serviceCardStartTimeLabel eventBookingCard serviceDetailScreen serviceDetailScreenHint selectStaffView
        selectStaffViewHint selectStaffDropdown selectStaffDropdownHint selectCapacityView selectCapacityViewHint
        bookButton bookButtonHint cancelBookingButton cancelBookingButtonHint serviceDetailHeader
        serviceDetailHeaderHint serviceAddedSuccessModal serviceAddedSuccessModalHint bookMoreButton bookMoreButtonHint
        serviceDescriptionLabel serviceDescriptionHint additionCardHint
      `,
      common: 'selected occasions fetchingEvents exchangeRate searchByClassName',
      errors: `
        CUSTOM_MISSING_PARTICIPANT_DETAILS MINIMUM_AGE_ERROR INVALID_PASSWORD_MINIMUM_LENGTH
        PASSWORD_SHOULD_CONTAIN_AT_LEAST_3_OUT_OF_UPPER_CASE_LETTER_LOWER_CASE_LETTER_NUMBER_OR_SPECIAL_CHARACTER
        CUSTOMER_DELETE_NOT_ALLOWED CANNOT_ADD_RELEASE_SUSPENSION_PRODUCT
      `,
      eventBookingsPage: 'eventGuestUserLoginModalDescription',
      eventDetails: `
        aboutEvent addParticipants available bookingInformation bookingNotYetPossible
        bookingPossibleWithOffersBannerText date dateAndTimeUpper end facility notAvailable occasions of period price
        reserve selectParticipant selectTheNumberOfParticipants slots start viewLess viewMore
      `,
      events: 'slotsAvailable',
      explorePage: 'appLinkCategoryDescription appLinkCategoryGroupTitle appLinkCategoryName appOpenFailedMessage',
      groupActivityDetailsPage: 'no dropOutFromWaitingList inQueue',
      personalData: `
        ssnFormat registerWithoutSSN registerWithoutCPR registerWithoutOIB contactYourFacilityToChangeEmail passwordMsg
        enterNewPassword
      `,
      subscription: 'oneTimePayment recurringPayment payNowUpperCase totalPaymentForThePeriod applied',
      valueCards: 'quantity',
    }),
    extraKeys: [],
  },
  'sv-SE': {
    missingKeys: [],
    extraKeys: listKeys({ accessibility: 'nextButton nextButtonHint' }),
  },
  'hr-HR': {
    missingKeys: listKeys({ errors: 'CUSTOM_MISSING_PARTICIPANT_DETAILS' }),
    extraKeys: listKeys({ accessibility: 'nextButton nextButtonHint' }),
  },
  'th-TH': {
    missingKeys: listKeys({
      errors: 'CUSTOM_MISSING_PARTICIPANT_DETAILS CUSTOM_MISSING_PARTICIPANTS_DETAILS CUSTOM_INVALID_SSN',
      eventBookingsPage: 'bookingDetailsUpper headerDescription',
      eventDetails: 'bookingNotYetPossible bookingPossibleWithOffersBannerText',
      events: `
        conditions forTheHandlingOfPersonalDetails noEventsFound noEventsFoundDescription parentalConsents
        participantUpper registrationTerms
      `,
      groupActivity: 'selectYourClasses selectYourInstructors',
      subscription: 'paymentPlan',
    }),
    extraKeys: [],
  },
  'es-419': {
    missingKeys: listKeys({
      errors: 'CUSTOM_MISSING_PARTICIPANT_DETAILS',
      subscription: 'paymentPlan',
    }),
    extraKeys: [],
  },
};
