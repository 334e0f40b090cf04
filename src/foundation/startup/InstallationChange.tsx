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

type Props = { change: ReturnType<typeof useDynamicLinkActionExecutor>; action: DynamicLinkAction | null };

/** Few starts need these dialogs: their code comes with the first one, and stays for its leaving. */
export function InstallationChange({ change, action }: Props) {
  const { openedInstallationChangeModal: openedModal } = change;
  const [wasDue, setWasDue] = useState(false);
  if (openedModal !== InstallationChangeModal.NONE && !wasDue) setWasDue(true);
  const { alreadySelectedInstallationAppData: current, newInstallationAppData: next } = action ?? {};
  return wasDue ? (
    <Suspense fallback={null}>
      <Modals
        openedModal={openedModal}
        onChangeInstallation={change.handleChangeInstallation}
        onCancel={change.handleCancelInstallationSelectionModals}
        currentApp={current?.appName}
        newApp={next?.appName}
        isThemeAvailable={Boolean(current?.appId)}
      />
    </Suspense>
  ) : null;
}
