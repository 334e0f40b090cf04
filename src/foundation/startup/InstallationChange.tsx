import { lazy, Suspense, useState } from 'react';
import { InstallationChangeModal } from '../config/enums';
import type { DynamicLinkAction } from '../store/app/actions';
import type { useDynamicLinkActionExecutor } from './useDynamicLinks';

const Modals = lazy(async () => {
  const { MInstallationChangeModals } = await import(
    '@/ui-kit/dialogs/MInstallationChangeModals/MInstallationChangeModals'
  );
  return { default: MInstallationChangeModals };
});

type Props = { linkDialog: ReturnType<typeof useDynamicLinkActionExecutor>; linkAction: DynamicLinkAction | null };

/** The dialogs that appear when the member opens a link to a club, for example to ask whether to switch to it.
 *
 * Their code is loaded when the first one opens, because few members ever need them. After that they stay mounted, so
 * that a dialog can fade out. */
export function InstallationChange({ linkDialog, linkAction }: Props) {
  const { openedInstallationChangeModal: openedModal } = linkDialog;
  const [hasBeenOpened, setHasBeenOpened] = useState(false);
  if (openedModal !== InstallationChangeModal.NONE && !hasBeenOpened) setHasBeenOpened(true);
  const { alreadySelectedInstallationAppData: current, newInstallationAppData: next } = linkAction ?? {};
  return hasBeenOpened ? (
    <Suspense fallback={null}>
      <Modals
        openedModal={openedModal}
        onChangeInstallation={linkDialog.handleChangeInstallation}
        onCancel={linkDialog.handleCancelInstallationSelectionModals}
        currentApp={current?.appName}
        newApp={next?.appName}
        isThemeAvailable={Boolean(current?.appId)} // without a stored club, the dialogs use the app's own colour
      />
    </Suspense>
  ) : null;
}
