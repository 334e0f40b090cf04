export enum Feature {
  VALUE_CARDS,
  SUBSCRIPTION,
  CREATE_ACCOUNT,
  SERVICES,
  PBS,
  SIGN_SUBSCRIPTION,
  AVTALEGIRO,
  PAY_LATER,
  INFO,
  TRANSACTIONS,
  INVOICES,
  DELETE_ACCOUNT,
  PURCHASES,
  OIB,
  PAYMENT_CERTIFICATE,
  ENTRANCES,
  SHOW_LOCAL_GLOBAL,
  SHOW_ALTERNATIVE_CURRENCY,
  EVENTS,
  STRONG_PASSWORD_POLICY,
}

const switchedOff: Feature[] = [Feature.SHOW_LOCAL_GLOBAL];

/** Whether this build has a feature; the club's settings decide the rest. */
export const feature = (wanted: Feature) => ({
  enabled: Feature[wanted] !== undefined && !switchedOff.includes(wanted),
});
