export enum ButtonStates {
  enabled,
  disabled,
  error,
}

export enum SsnType {
  SWEDISH_PERSONNUMBER,
  DANISH_CPR,
  CROATIA_OIB,
}

export enum SsnInputFieldStatus {
  SSN_INVALID_SE = 'SSN_INVALID_SE',
  EXISTS_IN_VYR = 'EXISTS_IN_VYR',
  NOT_FOUND = 'NOT_FOUND',
  FOUND = 'FOUND',
  NOT_ACTIVATED = 'NOT_ACTIVATED',
}

export enum OrderPaymentImmediacy {
  PAY_NOW = 'payNow',
  PAY_LATER = 'payLater',
}

export enum PaymentAlternative {
  PAY = 'PAY',
  CONFIRM = 'CONFIRM',
  PAY_OR_CONFIRM = 'PAY_OR_CONFIRM',
}

/** What the app does after the member has opened a link, which can contain the code of a club. The actions that end
 * with `AFTER_APP_INIT` are for a link that started the app. */
export enum PostDynamicLinkAction {
  NONE,
  HANDLE_NORMAL_APP_INIT,
  HANDLE_CHANGE_INSTALLATION,
  HANDLE_CHANGE_INSTALLATION_AFTER_APP_INIT,
  HANDLE_SAME_INSTALLATION,
  HANDLE_SAME_INSTALLATION_AFTER_APP_INIT,
  HANDLE_WRONG_PROVIDER_CODE,
  HANDLE_WRONG_PROVIDER_CODE_AFTER_APP_INIT,
}

export enum InstallationChangeModal {
  NONE,
  WRONG_PROVIDER_CODE,
  SAME_INSTALLATION,
  CHANGE_INSTALLATION,
}

export enum CustomerTypes {
  REGULAR = 1,
  STUDENT,
  PENSIONER,
  ORG_CUSTOMER,
  EMPLOYEE,
  YOUTH,
}

export enum SubscriptionAction {
  SIGN,
  CREATE_AVTALEGIRO_CONSENT,
  CREATE_PAYMENT_CERTIFICATE,
}

export enum DirectDebitConsentAction {
  AUTOGIRO_SIGN,
  AUTOGIRO_CHANGE_ACCOUNT_DETAILS,
  AVTALEGIRO_CHANGE_ACCOUNT_DETAILS,
}

export enum InvoiceStatusKey {
  UNKNOWN = 'UNKNOWN',
  PAID = 'PAID',
  UNPAID = 'UNPAID',
  PAST_DUE_DATE = 'PAST_DUE_DATE',
  PENDING = 'PENDING',
}
