/*
 * Shows a form for a card number, followed by the cards that were found and the member's own
 * cards. `useValueCardsForOrder` holds the state and makes the requests; this component only
 * connects its values and callbacks to the fields and lists. Each card arrives with its own press
 * handler, so the lists need not know whether a press applies or removes the card. Closing the
 * page just goes back, since every change has already been sent when the member made it.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { MValueCardItem } from '../MValueCardItem/MValueCardItem';
import { type OrderToPay, useValueCardsForOrder } from './useValueCardsForOrder';

/** Lets the member pay for an order with their own value cards, or with any other card by entering its number. */
export function ValueCardsForOrder(orderToPay: OrderToPay) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  // The rest object `cards` keeps the two lists, `foundCards` and `ownCards`. `applyEnteredCard`
  // serves both the submit key of the keyboard and the button, so the two ways behave alike.
  const { cardNumber, setCardNumber, applyEnteredCard, searchError, isSearching, ...cards } =
    useValueCardsForOrder(orderToPay);
  return (
    <Page footer={<MButton buttonType="large_contained" title={t('common:close')} onPress={goBack} />}>
      <PageScrollView>
        <LightText accessibilityRole="header" type="primaryLgBold" title={t('common:applyValueCards')} />
        <View style={styles.numberForm}>
          <MTextInput
            forceNumericValues
            label={t('subscription:enterYourValueCardNumber')}
            message={searchError}
            onChangeText={setCardNumber}
            onSubmitEditing={applyEnteredCard}
            placeholder="0101"
            testID={getTestID('value_card_number_input')}
            touched
            value={cardNumber}
          />
          <MButton
            buttonType="cta_3_contained"
            {...getDisabledProps(isSearching)}
            onPress={applyEnteredCard}
            style={styles.apply}
            title={t('subscription:apply')}
          />
        </View>
        <CardList heading={t('subscription:searchResults')} cards={cards.foundCards} />
        <CardList heading={t('subscription:yourValueCards')} cards={cards.ownCards} />
      </PageScrollView>
    </Page>
  );
}

/**
 * The item type is derived from the hook's result, so a property added in `getCardProps` reaches
 * the list without a change here.
 */
type CardListProps = { heading: string; cards: ReturnType<typeof useValueCardsForOrder>['ownCards'] };

/**
 * Takes `id` out of each card for the React key and spreads the remaining properties into the
 * item, which therefore does not receive the id.
 */
function CardList({ heading, cards }: CardListProps) {
  // An empty list hides its heading too, so "search results" does not appear before there are any.
  if (cards.length === 0) return null;
  return (
    <View style={styles.cards}>
      <LightText accessibilityRole="header" type="primarySmBoldUpper" title={heading} />
      {cards.map(({ id, ...card }) => (
        <MValueCardItem key={id} {...card} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  numberForm: { gap: 12 },
  apply: { alignSelf: 'flex-start', minWidth: 95, width: 'auto' },
  cards: { gap: 12 },
});
