import { InstallationChangeModal } from '@/foundation/config/enums';
import { useTranslation } from '@/foundation/util/translator';
import { MConfirmInstallationChangeModal } from '../MConfirmInstallationChangeModal/MConfirmInstallationChangeModal';
import { MMessageModal } from '../MMessageModal/MMessageModal';

type Props = {
  openedModal: InstallationChangeModal;
  onChangeInstallation: () => void;
  onCancel: () => void;
  currentApp?: string;
  newApp?: string;
  isThemeAvailable?: boolean;
};

/** The dialogs that appear when the member opens a link to a club. One says that the link is invalid, one that the app
 * already uses this club, and one asks whether to switch to it. */
export function MInstallationChangeModals({
  openedModal,
  onChangeInstallation,
  currentApp = '',
  newApp = '',
  ...sharedProps
}: Props) {
  const { t } = useTranslation();
  return (
    <>
      <MMessageModal
        {...sharedProps}
        isOpenModal={openedModal === InstallationChangeModal.WRONG_PROVIDER_CODE}
        title={t('common:wrongProviderTitle')}
        description={t('common:wrongProviderCodeDescription')}
      />
      <MMessageModal
        {...sharedProps}
        isOpenModal={openedModal === InstallationChangeModal.SAME_INSTALLATION}
        title={t('common:sameProviderTitle')}
        description={t('common:sameProviderCodeDescription', { currentApp })}
      />
      <MConfirmInstallationChangeModal
        {...sharedProps}
        isOpenModal={openedModal === InstallationChangeModal.CHANGE_INSTALLATION}
        currentApp={currentApp}
        newApp={newApp}
        onConfirm={onChangeInstallation}
      />
    </>
  );
}
