import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useTranslation } from '@/foundation/util/translator';
import { disabledWhile } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { MValueCardItem } from '../MValueCardItem/MValueCardItem';
import { type OrderToPay, useValueCardsForOrder } from './useValueCardsForOrder';

/** Pays an order with value cards: the member's own, and any whose number he knows. */
export function ValueCardsForOrder(orderToPay: OrderToPay) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { number, setNumber, search, searchError, isSearching, ...cards } = useValueCardsForOrder(orderToPay);
  return (
    <Page footer={<MButton buttonType="large_contained" title={t('common:close')} onPress={goBack} />}>
      <PageForm>
        <LightText accessibilityRole="header" type="primaryLgBold" title={t('common:applyValueCards')} />
        <View style={styles.search}>
          <MTextInput
            forceNumericValues
            label={t('subscription:enterYourValueCardNumber')}
            message={searchError}
            onChangeText={setNumber}
            onSubmitEditing={search}
            placeholder="0101"
            testID={getTestID('value_card_number_input')}
            touched
            value={number}
          />
          <MButton
            buttonType="cta_3_contained"
            {...disabledWhile(isSearching)}
            onPress={search}
            style={styles.apply}
            title={t('subscription:apply')}
          />
        </View>
        <Cards heading={t('subscription:searchResults')} cards={cards.foundCards} />
        <Cards heading={t('subscription:yourValueCards')} cards={cards.ownCards} />
      </PageForm>
    </Page>
  );
}

type CardsProps = { heading: string; cards: ReturnType<typeof useValueCardsForOrder>['ownCards'] };

function Cards({ heading, cards }: CardsProps) {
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
  search: { gap: 12 },
  apply: { alignSelf: 'flex-start', minWidth: 95, width: 'auto' },
  cards: { gap: 12 },
});
