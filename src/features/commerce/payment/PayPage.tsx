import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Loading } from '@/foundation/store/useLoad';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MPaymentErrorModal } from '@/ui-kit/dialogs/MPaymentErrorModal/MPaymentErrorModal';
import { BankPage } from '@/ui-kit/pages/BankPage/BankPage';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import type { Payment } from './usePayment';

type TestIDs = { header?: string; form: string; confirm: string; bankPage?: string };

type Props = {
  /** The title of the page and of its Confirm button. */
  title: string;
  onPressBack?: () => void;
  payment: Payment;
  /** The loading status of the data that the form needs. The form stays visible while the data is reloaded. */
  loading: Loading;
  loadingText?: string;
  onConfirm: () => void;
  isConfirmDisabled?: boolean;
  /** Called when the member closes the payment error dialog without trying again, unless the payment went through after
   * all. */
  onLeaveAfterFailure: () => void;
  testIDs: TestIDs;
  children: ReactNode;
};

/** The layout of the pages where the member checks out, or pays an invoice or a no-show fee: a form with a Confirm
 * button, the bank's page that replaces the form during the payment, and the payment error dialog. */
export function PayPage({
  title,
  onPressBack,
  payment,
  loading,
  loadingText,
  onConfirm,
  isConfirmDisabled = false,
  onLeaveAfterFailure,
  testIDs,
  children,
}: Props) {
  useHardwareBack(ignoreBack);
  if (payment.page) return <BankPage {...payment.page} testID={testIDs.bankPage} />;
  return (
    <Page
      title={title}
      onPressBack={onPressBack}
      header={{ testID: testIDs.header }}
      isLoading={!loading.hasLoaded && loading.isLoading}
      loadingText={loadingText}
      footer={
        loading.hasLoaded && !loading.hasFailed ? (
          <MButton
            buttonType="large_contained"
            title={title}
            disabled={payment.isBusy || loading.isLoading || isConfirmDisabled}
            onPress={onConfirm}
            testID={testIDs.confirm}
          />
        ) : undefined
      }
    >
      {loading.hasFailed ? (
        <LoadErrorCard onTryAgain={loading.reload} />
      ) : (
        <PageScrollView testID={testIDs.form}>
          {/* The member can't change the order while it is being paid. */}
          <View pointerEvents={payment.isBusy ? 'none' : 'auto'} style={styles.form}>
            {children}
          </View>
        </PageScrollView>
      )}
      <MPaymentErrorModal
        isOpenModal={payment.hasFailed}
        onPressRetry={payment.closeFailureDialog}
        onCloseModal={() => payment.leaveAfterFailure(onLeaveAfterFailure)}
      />
    </Page>
  );
}

const ignoreBack = () => {};

const styles = StyleSheet.create({ form: { gap: 24 } });
