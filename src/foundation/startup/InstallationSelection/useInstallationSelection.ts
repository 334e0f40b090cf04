/*
 * Keeps the typed code and connects it to the lookup in the store. `proceed` starts the lookup,
 * and its outcome comes back through the `app` slice, where effects turn an error into a toast and
 * later clear a failed status.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { INSTALLATION_CODE_LENGTH } from '../../config/constants';
import { APP_CODE, ConfigEnvTypes, ENV_TYPE } from '../../config/settings';
import { clearAppDataStatus } from '../../store/app/actions';
import { clearAppInfo, getAppUrlFromZorvat } from '../../store/app/operations';
import { AppDataStatus } from '../../store/app/reducer';
import { resetTokenStatus } from '../../store/auth/actions';
import { useAppDispatch, useSliceFields } from '../../store/hooks';
import { useShowToast } from '../../store/toasts/ToastContext';
import { useTranslation } from '../../util/translator';

const CLEARING_DELAY_MS = 500;
const FAILED_STATUS_DURATION_MS = 2500;
const isScreenshotBuild = ENV_TYPE === ConfigEnvTypes.screenshot;

/** Looks up the club whose code the user enters. Once the club's data has loaded, the app opens the next screen. */
export function useInstallationSelection() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const {
    appDataStatus,
    providerCode,
    isLoadingAppUrlFromZorvat: isLookingUp,
    errorOnFechingAppDetails: error,
    errorOnFechingAppDetailsOptions: errorOptions,
  } = useSliceFields(
    'app',
    'appDataStatus',
    'providerCode',
    'isLoadingAppUrlFromZorvat',
    'errorOnFechingAppDetails',
    'errorOnFechingAppDetailsOptions',
  );
  const [code, setCode] = useState('');

  // Deletes the previous club's data, and the preferred facilities and region.
  useEffect(() => {
    // Leaving the page within 500 ms cancels the deletion.
    const timer = setTimeout(() => void dispatch(clearAppInfo()), CLEARING_DELAY_MS);
    return () => clearTimeout(timer);
  }, [dispatch]);
  useEffect(() => {
    // Other statuses are left alone. If the status changes within 2.5 seconds, the cleanup stops
    // the timer, so an old failure can't clear a newer status.
    if (appDataStatus !== AppDataStatus.REQUEST_FAILED) return undefined;
    const timer = setTimeout(() => dispatch(clearAppDataStatus()), FAILED_STATUS_DURATION_MS);
    return () => clearTimeout(timer);
  }, [dispatch, appDataStatus]);
  useEffect(() => {
    if (error) showToast(t(`errors:${error}`, errorOptions), 'error');
  }, [error, errorOptions, showToast, t]);
  // A provider code in the store fills the field and replaces what was typed; a code of zero or
  // one character is ignored.
  useEffect(() => {
    if (providerCode.length > 1) setCode(providerCode);
  }, [providerCode]);

  const proceed = () => {
    void dispatch(getAppUrlFromZorvat(isScreenshotBuild ? APP_CODE : code));
    dispatch(resetTokenStatus());
    Keyboard.dismiss();
  };
  // Outside screenshot builds, the button needs a complete code and no running lookup. Screenshot
  // builds skip both conditions, since `proceed` sends `APP_CODE` there whatever the field holds.
  const isCodeReady = code.length === INSTALLATION_CODE_LENGTH && !isLookingUp;
  return { code, setCode, canProceed: isScreenshotBuild || isCodeReady, proceed };
}
