/*
 * Shows a full-screen modal with a retry button. `NoInternetDetector` mounts it while `isOffline`
 * is true and unmounts it afterwards, so the page doesn't track the connection itself and just
 * passes presses on through `onTryAgain`.
 */
import { Modal, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { useDialogTurn } from '@/ui-kit/dialogs/useDialogTurn';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yLabel } from '@/ui-kit/util/a11y';
import { makeStyles, useThemeColors } from '../store/theme';
import { useTranslation } from '../util/translator';

export function NoInternetPage({ onTryAgain }: { onTryAgain: () => void }) {
  const { t } = useTranslation();
  const colors = useThemeColors();
  const styles = useStyles();
  // Mounting asks for a turn at once, and the modal stays invisible until `isOpen` is true.
  // `onDismiss` has to reach the `Modal`, because that is how the hook hears that this dialog has
  // gone.
  const { isOpen, onDismiss } = useDialogTurn(true); // waits while another dialog is closing
  const title = t('common:noInternetConnection');
  const subtitle = t('common:checkNetworkConnection');
  return (
    <Modal {...a11yLabel(title)} onDismiss={onDismiss} statusBarTranslucent navigationBarTranslucent visible={isOpen}>
      <SafeAreaView style={styles.page}>
        <View style={styles.dialog} testID="empty screen">
          <Icon name="wifi-off" size={150} color={colors.primary[200]} />
          <LightText accessibilityRole="header" type="primaryMdBoldUpper" textAlign="center" title={title} />
          <LightText type="secondaryBaseRegular" textAlign="center" title={subtitle} />
          <MButton
            buttonType="contained_error"
            title={t('common:tryAgain')}
            onPress={onTryAgain}
            style={styles.button}
          />
        </View>
      </SafeAreaView>
    </Modal>
  );
}

/**
 * The page needs its own background and `flex: 1`, because a modal is drawn outside the view that
 * `NoInternetDetector` styles.
 */
const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  dialog: { alignItems: 'center', flex: 1, gap: 12, justifyContent: 'center', padding: 24 },
  button: { marginTop: 12, width: 150 },
}));
