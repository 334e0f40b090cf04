/*
 * Shows a membership as an OfferCard, with up to two rows of dates below it. The same card serves
 * for choosing a membership and for showing one that the member has, and selected decides between
 * the two. The period and the dates are shown exactly as the caller passes them.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getSimpleTextFormatWithRegex } from '@/ui-kit/util/htmlText';
import { OfferCard, type OfferProps } from '../OfferCard/OfferCard';

type Props = OfferProps & {
  /** HTML, shown as plain text. */
  description: string;
  /**
   * Becomes the card's priceLabel. It is passed after the spread of offer, so it replaces a
   * priceLabel that the caller gives.
   */
  period?: string;
  /**
   * An undefined or empty date leaves out its row, and the same goes for paidUntil.
   */
  boundUntil?: string;
  paidUntil?: string;
  /**
   * Has three states. True gives a highlighted card with a filled button, false gives a card
   * without highlight and with an outlined button, and undefined leaves out the button. Don't
   * default it to false, because that would add a button to cards that only show a membership.
   */
  selected?: boolean;
  onPressSelect?: () => void;
};

/** A membership that can be bought, or that a member has. Without `selected`, the card has no button and is always
 * highlighted. */
export function MSubscriptionCard({
  description,
  period,
  boundUntil,
  paidUntil,
  selected,
  onPressSelect,
  ...offer
}: Props) {
  const { t } = useTranslation();
  // Both values also stay in offer for the card itself. The empty defaults are only for the spoken
  // texts.
  const { title = '', price = '' } = offer;
  return (
    <View>
      <OfferCard
        {...offer}
        name="subscription_card"
        spokenHint={t('accessibility:subscriptionCardHint', { title, price })}
        description={getSimpleTextFormatWithRegex(description)}
        descriptionLines={4}
        priceLabel={period}
        isHighlighted={selected !== false}
        control={
          selected === undefined ? null : (
            <MButton
              buttonType={selected ? 'cta_1_contained' : 'cta_1_outlined'}
              accessibilityHint={title}
              onPress={onPressSelect}
              testID={getTestID('select_button')}
              title={t(selected ? 'profilePage:selected' : 'profilePage:select')}
            />
          )
        }
      />
      {boundUntil ? <DateRow title={t('profilePage:boundUntil')} date={boundUntil} /> : null}
      {paidUntil ? <DateRow title={t('profilePage:paidUntil')} date={paidUntil} /> : null}
    </View>
  );
}

function DateRow({ title, date }: { title: string; date: string }) {
  return (
    <View style={styles.dateRow}>
      <LightText type="secondarySmRegular" title={title} />
      <LightText type="secondarySmBold" title={date} />
    </View>
  );
}

const styles = StyleSheet.create({
  dateRow: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 12, paddingTop: 8 },
});
