import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { disabledWhile } from '@/ui-kit/buttons/MButton/disabledWhile';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { MText } from '@/ui-kit/text/MText/MText';
import { column } from '@/ui-kit/util/column';
import { useDeleteAccount } from './useDeleteAccount';

export function DeleteAccount() {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const styles = useStyles();
  const { isDeleting, result, ...screen } = useDeleteAccount();
  return (
    <SafeAreaView style={styles.page}>
      <MFocusAwareStatusBar />
      <PageHeader
        isBackContain
        isTitleBold
        color="transparent"
        title={t('common:deleteAccount').toUpperCase()}
        onPressBack={screen.goBack}
      />
      <ScrollView contentContainerStyle={styles.texts}>
        <MText type="secondaryLgBold" color={gray[100]} title={`${t('common:weAreSorryToSeeYouGo')}\u00a0😔`} />
        <MText type="secondaryBaseRegular" color={gray[100]} title={t('common:deleteAccountDescription')} />
        <View>
          <MText type="secondaryBaseBold" color={gray[100]} title={t('common:pleaseNote')} />
          <MText type="secondaryBaseRegular" color={gray[100]} title={t('common:deleteAccountNote')} />
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <MButton buttonType="large_contained" title={t('common:neverMindKeepMyAccount')} onPress={screen.goBack} />
        <MButton
          buttonType="large_outlined"
          title={t('common:deleteMyAccount')}
          {...disabledWhile(isDeleting)}
          onPress={screen.deleteAccount}
        />
      </View>
      <MConfirmationModal
        {...result}
        isOpenModal={screen.isResultOpen}
        hideCancelButton
        maxHeight
        confirmText={t('common:okay')}
        onConfirm={screen.closeResult}
        onRequestClose={screen.closeResult}
      />
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  texts: { ...column, gap: 24, paddingHorizontal: 16, paddingVertical: 24 },
  buttons: { ...column, gap: 16, padding: 16 },
}));
