import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrderPaymentImmediacy, PaymentAlternative } from '@/foundation/config/enums';
import type { InstallationMessage, PaymentMethod } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { MGenericReceiptNote } from '@/ui-kit/cards/MGenericReceiptNote/MGenericReceiptNote';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { getPaymentMethodDisplayName, isPaymentMethodAvailable } from '@/ui-kit/rules/paymentMethods';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getSimpleTextFormatWithRegex } from '@/ui-kit/util/htmlText';
import { MBottomDrawer } from '../MBottomDrawer/MBottomDrawer';
import { MDropdown } from '../MDropdown/MDropdown';
import { MRadioButtonGroup } from '../MRadioButtonGroup/MRadioButtonGroup';
import { paymentLogos } from './paymentLogos';

type Props = {
  /** None, where nothing has to be chosen. */
  paymentMethods: PaymentMethod[];
  selectedPaymentMethod?: PaymentMethod | null;
  setSelectedPaymentMethod: (method: PaymentMethod) => void;
  paymentAlternative?: PaymentAlternative;
  paymentImmediacy?: OrderPaymentImmediacy;
  onChangePaymentImmediacy?: (immediacy: OrderPaymentImmediacy) => void;
  /** What the club says to those who pay later. */
  orderConfirmationMessage?: InstallationMessage | null;
};

/** How, and perhaps when, an order is paid. */
export function MSelectPaymentMethod({
  paymentMethods,
  selectedPaymentMethod,
  setSelectedPaymentMethod,
  paymentAlternative = PaymentAlternative.PAY,
  paymentImmediacy = OrderPaymentImmediacy.PAY_NOW,
  onChangePaymentImmediacy,
  orderConfirmationMessage,
}: Props) {
  const { t } = useTranslation('subscription');
  const title = getSimpleTextFormatWithRegex(orderConfirmationMessage?.title);
  const body = getSimpleTextFormatWithRegex(orderConfirmationMessage?.body);
  const mayChooseWhen = paymentAlternative === PaymentAlternative.PAY_OR_CONFIRM;
  const hasMethods = paymentMethods.length > 0;
  const hasTitle = mayChooseWhen || (paymentAlternative === PaymentAlternative.PAY && hasMethods);
  const hasNote = paymentImmediacy === OrderPaymentImmediacy.PAY_LATER && Boolean(title || body);
  const hasChoice = paymentImmediacy === OrderPaymentImmediacy.PAY_NOW && hasMethods;
  if (!hasTitle && !hasNote && !hasChoice) return null;

  const immediacies = [
    { key: OrderPaymentImmediacy.PAY_NOW, label: t('payNow') },
    { key: OrderPaymentImmediacy.PAY_LATER, label: t('payLater') },
  ];
  return (
    <View style={styles.section}>
      {hasTitle && (
        <View style={styles.title}>
          <LightText
            accessibilityRole="header"
            type="primarySmBoldUpper"
            numberOfLines={1}
            title={t('selectPaymentMethod')}
            testID={getTestID('select_payment_method_title')}
          />
          <Logos methods={paymentMethods} />
        </View>
      )}
      {mayChooseWhen && (
        <MRadioButtonGroup
          label={t('selectPaymentMethod')}
          options={immediacies}
          selectedOption={immediacies.find(({ key }) => key === paymentImmediacy)}
          onPressItem={({ key }) => {
            const chosen = immediacies.find((immediacy) => immediacy.key === key);
            if (chosen) onChangePaymentImmediacy?.(chosen.key);
          }}
        />
      )}
      {hasNote && <MGenericReceiptNote title={title || body} description={title ? body : ''} />}
      {hasChoice && (
        <MethodChoice methods={paymentMethods} selected={selectedPaymentMethod} onSelect={setSelectedPaymentMethod} />
      )}
    </View>
  );
}

function Logos({ methods }: { methods: PaymentMethod[] }) {
  return (
    <View style={styles.logos}>
      {paymentLogos
        .filter(({ types }) => types.some((type) => isPaymentMethodAvailable(methods, type)))
        .map(({ name, image, width, height, backgroundColor }) => (
          <MImage
            key={name}
            source={image}
            imageWidth={width}
            imageHeight={height}
            hideLoader
            style={{ backgroundColor, resizeMode: 'contain' }}
            testID={getTestID(`select_payment_method_${name}_logo`)}
          />
        ))}
    </View>
  );
}

type MethodChoiceProps = {
  methods: PaymentMethod[];
  selected?: PaymentMethod | null;
  onSelect: (method: PaymentMethod) => void;
};

function MethodChoice({ methods, selected, onSelect }: MethodChoiceProps) {
  const { t } = useTranslation('subscription');
  const [isOpen, setIsOpen] = useState(false);
  const nameOf = ({ type }: PaymentMethod) => getPaymentMethodDisplayName(type, t);
  const heading = t('choosePaymentMethod');
  const selectedOption = { name: selected ? nameOf(selected) : '' };
  return (
    <>
      <MDropdown label={t('selectPaymentMethod')} selectedOption={selectedOption} onPress={() => setIsOpen(true)} />
      <MBottomDrawer
        accessibilityHint={heading}
        accessibilityLabel={heading}
        drawerVisible={isOpen}
        heading={heading}
        isSelectable
        onPressItem={({ name }) => {
          const method = methods.find((offered) => nameOf(offered) === name);
          if (method) onSelect(method);
          setIsOpen(false);
        }}
        options={methods.map((method) => ({ name: nameOf(method) }))}
        selectedOption={selectedOption}
        setDrawerVisible={setIsOpen}
        testID={getTestID('select_payment_method_bottom_drawer')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: 20 },
  title: { gap: 8 },
  logos: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
