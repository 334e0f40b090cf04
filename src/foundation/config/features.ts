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

const disabledFeatures: Feature[] = [Feature.SHOW_LOCAL_GLOBAL];

/** `feature(x).enabled` is true if this version of the app includes the feature. The settings of a club can still
 * disable some features. */
export const feature = (requestedFeature: Feature) => ({
  enabled: Feature[requestedFeature] !== undefined && !disabledFeatures.includes(requestedFeature),
});
