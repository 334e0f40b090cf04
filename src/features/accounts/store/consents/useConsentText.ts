import { useRef, useState } from 'react';
import type { InstallationMessage } from '@/foundation/models/records';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { getErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { getConsentDetails } from './getConsentDetails';

/** Provides the state of a dialog with the full text of a consent. `openText` loads the text, then opens the dialog. */
export function useConsentText(facilityId?: number) {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const [isTextOpen, setIsTextOpen] = useState(false);
  const [text, setText] = useState<InstallationMessage & { consentId: number }>();
  const requestedId = useRef<number>(undefined);

  const loadAndOpen = async (consentId: number) => {
    requestedId.current = consentId;
    const [details] = (await getConsentDetails(facilityId, consentId)) ?? [];
    if (requestedId.current !== consentId) return; // the member has opened a different consent meanwhile
    if (!details) return; // the server has no text, or no facility is selected yet
    setText({ ...details, consentId });
    setIsTextOpen(true);
  };

  return {
    text,
    isTextOpen,
    openText: (consentId: number) =>
      void loadAndOpen(consentId).catch((error: unknown) => {
        const { code, options } = getErrorMessage(error);
        showToast(t(`errors:${code}`, options), 'error');
      }),
    closeText: () => setIsTextOpen(false),
  };
}
