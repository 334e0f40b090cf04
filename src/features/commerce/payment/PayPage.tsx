import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Loading } from '@/foundation/store/useLoad';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MPaymentErrorModal } from '@/ui-kit/dialogs/MPaymentErrorModal/MPaymentErrorModal';
import { PaymentPage } from '@/ui-kit/pages/BankPage/BankPage';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import type { Payment } from './usePayment';

type TestIDs = { header?: string; form: string; confirm: string; page?: string };

type Props = {
  /** Of the page, and of the button that pays. */
  title: string;
  onPressBack?: () => void;
  payment: Payment;
  /** What has to be there before anything can be paid. */
  loading: Loading;
  loadingText?: string;
  onConfirm: () => void;
  isConfirmDisabled?: boolean;
  /** Leaves the screen after a payment that failed. */
  onGiveUp: () => void;
  testIDs: TestIDs;
  children: ReactNode;
};

/** What all pay screens have in common: the form with its Confirm, the bank's page in its place, and the dialog that
 * says that a payment failed. */
export function PayPage({
  title,
  onPressBack,
  payment,
  loading,
  loadingText,
  onConfirm,
  isConfirmDisabled = false,
  onGiveUp,
  testIDs,
  children,
}: Props) {
  useHardwareBack(stay);
  if (payment.page) return <PaymentPage {...payment.page} testID={testIDs.page} />;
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
        <FailedCard onTryAgain={loading.reload} />
      ) : (
        <PageForm testID={testIDs.form}>
          {/* Nothing may change while it is being paid. */}
          <View pointerEvents={payment.isBusy ? 'none' : 'auto'} style={styles.form}>
            {children}
          </View>
        </PageForm>
      )}
      <MPaymentErrorModal
        isOpenModal={payment.hasFailed}
        onPressRetry={payment.forgetFailure}
        onCloseModal={() => payment.giveUp(onGiveUp)}
      />
    </Page>
  );
}

const stay = () => {};

const styles = StyleSheet.create({ form: { gap: 24 } });
