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

/** Answers a link that names a club: an unknown one, the one in use or another one. */
export function MInstallationChangeModals({
  openedModal,
  onChangeInstallation,
  currentApp = '',
  newApp = '',
  ...shared
}: Props) {
  const { t } = useTranslation();
  return (
    <>
      <MMessageModal
        {...shared}
        isOpenModal={openedModal === InstallationChangeModal.WRONG_PROVIDER_CODE}
        title={t('common:wrongProviderTitle')}
        description={t('common:wrongProviderCodeDescription')}
      />
      <MMessageModal
        {...shared}
        isOpenModal={openedModal === InstallationChangeModal.SAME_INSTALLATION}
        title={t('common:sameProviderTitle')}
        description={t('common:sameProviderCodeDescription', { currentApp })}
      />
      <MConfirmInstallationChangeModal
        {...shared}
        isOpenModal={openedModal === InstallationChangeModal.CHANGE_INSTALLATION}
        currentApp={currentApp}
        newApp={newApp}
        onConfirm={onChangeInstallation}
      />
    </>
  );
}
