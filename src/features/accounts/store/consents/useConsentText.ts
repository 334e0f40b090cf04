import { useRef, useState } from 'react';
import type { InstallationMessage } from '@/foundation/models/records';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { getErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { getConsentDetails } from './getConsentDetails';

/** The text of one consent at a time, in a dialog that opens once the text is there. */
export function useConsentText(facilityId?: number) {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const [isTextOpen, setIsTextOpen] = useState(false);
  const [text, setText] = useState<InstallationMessage & { consentId: number }>();
  const wantedId = useRef<number>(undefined);

  const open = async (consentId: number) => {
    wantedId.current = consentId;
    const [details] = (await getConsentDetails(facilityId, consentId)) ?? [];
    if (!details || wantedId.current !== consentId) return; // nobody must agree to another text than the one asked for
    setText({ ...details, consentId });
    setIsTextOpen(true);
  };

  return {
    text,
    isTextOpen,
    openText: (consentId: number) =>
      void open(consentId).catch((error: unknown) => {
        const { code, options } = getErrorMessage(error);
        showToast(t(`errors:${code}`, options), 'error');
      }),
    closeText: () => setIsTextOpen(false),
  };
}
