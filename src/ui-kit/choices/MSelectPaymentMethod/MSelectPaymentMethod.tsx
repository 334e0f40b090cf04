/*
 * Builds the payment section of an order from up to four parts: a title with logos, the choice
 * between paying now and later, the club's note and a dropdown of methods. Flags derived from the
 * props decide which parts appear, and without a title, note or dropdown nothing is rendered. The
 * method and the time of payment are owned by the parent and reported through callbacks; only the
 * open state of the drawer lives here. `PaymentMethodDropdown` translates between method objects
 * and the display names that the drawer works with.
 */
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
  /** Empty if the member doesn't have to choose a payment method. */
  paymentMethods: PaymentMethod[];
  selectedPaymentMethod?: PaymentMethod | null;
  setSelectedPaymentMethod: (method: PaymentMethod) => void;
  paymentAlternative?: PaymentAlternative;
  paymentImmediacy?: OrderPaymentImmediacy;
  /**
   * If absent, the radio buttons still appear when the choice is offered, but pressing them has no
   * effect.
   */
  onChangePaymentImmediacy?: (immediacy: OrderPaymentImmediacy) => void;
  /** The club's message for members who want to pay later. */
  orderConfirmationMessage?: InstallationMessage | null;
};

/** Lets the member choose how to pay for an order and, if the club allows it, whether to pay now or later. */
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
  const canChooseWhenToPay = paymentAlternative === PaymentAlternative.PAY_OR_CONFIRM;
  const hasMethods = paymentMethods.length > 0;
  // If the member can choose when to pay, the title appears even without methods, because it also
  // heads the radio buttons. With `PAY` it needs at least one method.
  const showsTitle = canChooseWhenToPay || (paymentAlternative === PaymentAlternative.PAY && hasMethods);
  // The note needs some text: a message with neither title nor body leaves it out, even if
  // `PAY_LATER` is selected.
  const showsPayLaterNote = paymentImmediacy === OrderPaymentImmediacy.PAY_LATER && Boolean(title || body);
  // Excludes the note, since each needs a different `paymentImmediacy`. Switching to `PAY_LATER`
  // hides the dropdown but doesn't clear the selected method.
  const showsMethodDropdown = paymentImmediacy === OrderPaymentImmediacy.PAY_NOW && hasMethods;
  // With `PAY`, `PAY_NOW` and no methods, all three flags are false and the section leaves no gap
  // behind. The radio buttons need no check of their own, because `canChooseWhenToPay` also sets
  // `showsTitle`.
  if (!showsTitle && !showsPayLaterNote && !showsMethodDropdown) return null;

  // The keys are the enum's values, so `paymentImmediacy` can be compared with them directly to
  // find the selected option.
  const immediacyOptions = [
    { key: OrderPaymentImmediacy.PAY_NOW, label: t('payNow') },
    { key: OrderPaymentImmediacy.PAY_LATER, label: t('payLater') },
  ];
  return (
    <View style={styles.section}>
      {showsTitle && (
        <View style={styles.title}>
          <LightText
            accessibilityRole="header"
            type="primarySmBoldUpper"
            numberOfLines={1}
            title={t('selectPaymentMethod')}
            testID={getTestID('select_payment_method_title')}
          />
          <PaymentLogos methods={paymentMethods} />
        </View>
      )}
      {canChooseWhenToPay && (
        <MRadioButtonGroup
          label={t('selectPaymentMethod')}
          options={immediacyOptions}
          selectedOption={immediacyOptions.find(({ key }) => key === paymentImmediacy)}
          onPressItem={({ key }) => {
            const selected = immediacyOptions.find((option) => option.key === key); // only narrows the type of `key`
            if (selected) onChangePaymentImmediacy?.(selected.key);
          }}
        />
      )}
      {showsPayLaterNote && <MGenericReceiptNote title={title || body} description={title ? body : ''} />}
      {showsMethodDropdown && (
        <PaymentMethodDropdown
          methods={paymentMethods}
          selected={selectedPaymentMethod}
          onSelect={setSelectedPaymentMethod}
        />
      )}
    </View>
  );
}

/**
 * Goes through the logos rather than the methods, so the order is that of `paymentLogos` and a
 * logo appears once even if several of its types are available. One available card type is enough
 * for the four card logos.
 */
function PaymentLogos({ methods }: { methods: PaymentMethod[] }) {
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

type PaymentMethodDropdownProps = {
  methods: PaymentMethod[];
  selected?: PaymentMethod | null;
  onSelect: (method: PaymentMethod) => void;
};

function PaymentMethodDropdown({ methods, selected, onSelect }: PaymentMethodDropdownProps) {
  const { t } = useTranslation('subscription');
  const [isOpen, setIsOpen] = useState(false);
  // Used for the options, the selection and the lookup after a press. These must agree, because
  // the names are compared as text.
  const getDisplayName = ({ type }: PaymentMethod) => getPaymentMethodDisplayName(type, t);
  const heading = t('choosePaymentMethod');
  // An empty name stands for no selection, so the dropdown and the drawer get an object in either
  // case.
  const selectedOption = { name: selected ? getDisplayName(selected) : '' };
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
          // The options of the drawer only have names, so the name identifies the method.
          const method = methods.find((offered) => getDisplayName(offered) === name);
          // Names have to be unique among the methods: `find` returns the first match, so a second
          // method with the same name couldn't be selected. Without a match, the selection stays
          // as it is and the drawer still closes.
          if (method) onSelect(method);
          setIsOpen(false);
        }}
        options={methods.map((method) => ({ name: getDisplayName(method) }))}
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
