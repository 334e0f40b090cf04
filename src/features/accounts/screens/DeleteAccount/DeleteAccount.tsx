import { View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { disabledWhile } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { useDeleteAccount } from './useDeleteAccount';

export function DeleteAccount() {
  const { t } = useTranslation();
  const { isDeleting, result, ...screen } = useDeleteAccount();
  return (
    <Page
      title={t('common:deleteAccount').toUpperCase()}
      footer={
        <>
          <MButton buttonType="large_contained" title={t('common:neverMindKeepMyAccount')} onPress={screen.goBack} />
          <MButton
            buttonType="large_outlined"
            title={t('common:deleteMyAccount')}
            {...disabledWhile(isDeleting)}
            onPress={screen.deleteAccount}
          />
        </>
      }
    >
      <PageForm>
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
      </PageForm>
      <MConfirmationModal
        {...result}
        isOpenModal={screen.isResultOpen}
        hideCancelButton
        maxHeight
        confirmText={t('common:okay')}
        onConfirm={screen.closeResult}
        onRequestClose={screen.closeResult}
      />
    </Page>
  );
}
