/*
 * Asks members whether they really want to delete their account and then reports the outcome. The
 * delete button starts the request through the hook, and the dialog opens once the hook has a
 * result, be it success or failure.
 */
import { View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { useDeleteAccount } from './useDeleteAccount';

export function DeleteAccount() {
  const { t } = useTranslation();
  // The result holds the title and description of the dialog and is spread into it below. Whether
  // the dialog is open is a separate value.
  const { isDeleting, result, ...screen } = useDeleteAccount();
  // The delete button is disabled while a request is running, so that a second one isn't started.
  // The dialog only informs, which is why it has no cancel button. Its button and its close
  // request share one handler, so the outcome is reset whichever way it closes.
  return (
    <Page
      title={t('common:deleteAccount').toUpperCase()}
      footer={
        <>
          <MButton buttonType="large_contained" title={t('common:neverMindKeepMyAccount')} onPress={screen.goBack} />
          <MButton
            buttonType="large_outlined"
            title={t('common:deleteMyAccount')}
            {...getDisabledProps(isDeleting)}
            onPress={screen.deleteAccount}
          />
        </>
      }
    >
      <PageScrollView>
        <LightText
          accessibilityRole="header"
          type="secondaryLgBold"
          title={`${t('common:weAreSorryToSeeYouGo')}\u00a0😔`}
        />
        <LightText type="secondaryBaseRegular" title={t('common:deleteAccountDescription')} />
        <View>
          <LightText type="secondaryBaseBold" title={t('common:pleaseNote')} />
          <LightText type="secondaryBaseRegular" title={t('common:deleteAccountNote')} />
        </View>
      </PageScrollView>
      <MConfirmationModal
        {...result}
        isOpenModal={screen.isResultDialogOpen}
        hideCancelButton
        maxHeight
        confirmText={t('common:okay')}
        onConfirm={screen.closeResultDialog}
        onRequestClose={screen.closeResultDialog}
      />
    </Page>
  );
}
