/*
 * Shows the offered additions, first the main offers and then the suggestions under their own
 * heading, with the button that orders them. All state comes from `useAdditions`; this component
 * only picks what to show. The early returns run from the most specific case to the most general,
 * and their order matters, because several of their conditions can be true at once.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MFormErrorMessage } from '@/ui-kit/text/MFormErrorMessage/MFormErrorMessage';
import { StepFooter } from '../../components/StepFooter/StepFooter';
import { AdditionRow } from './AdditionRow';
import { type AdditionsProps, useAdditions } from './useAdditions';

/** The step that offers additions to the membership. */
export function Additions(props: AdditionsProps) {
  const { t } = useTranslation();
  const page = useAdditions(props);
  // Without offers, this step only creates the order. If the server refuses it, there is only the error to show.
  if (page.hasNoOffers && page.errorMessage) {
    // This has to come before the check of `retry`, which is also set when an order without offers
    // fails. Otherwise a refused order would get a button that sends it again.
    return <MListEmptyCard placeholderSubTitle={page.errorMessage} iconName="frown" iconSize={80} />;
  }
  if (page.retry) return <LoadErrorCard onTryAgain={page.retry} />;
  // Without offers, this stays visible while the order is being created and after it has
  // succeeded, until the next step opens.
  if (page.isLoading) return <LoadingCard text={t('subscription:loading')} />;
  // Shared by both lists. `add` and `remove` also clear the last order error, so changing the
  // selection is what enables Next again after a refusal.
  const row = { isMember: page.isMember, onAdd: page.add, onRemove: page.remove };
  return (
    <>
      <PageScrollView contentContainerStyle={{ gap: 12 }} showsVerticalScrollIndicator={false}>
        {page.mainOffers.map((offer) => (
          <AdditionRow key={offer.id} {...row} offer={offer} quantity={page.getQuantity(offer)} />
        ))}
        {page.suggestions.length > 0 ? (
          <LightText
            accessibilityRole="header"
            type="primarySmBoldUpper"
            numberOfLines={1}
            title={t('subscription:youMightAlsoBeInterestedIn')}
          />
        ) : null}
        {page.suggestions.map((offer) => (
          <AdditionRow key={offer.id} {...row} isSuggestion offer={offer} quantity={page.getQuantity(offer)} />
        ))}
      </PageScrollView>
      {page.errorMessage ? (
        <MFormErrorMessage isDisplay message={page.errorMessage} containerStyle={styles.errorMessage} />
      ) : null}
      <StepFooter disabled={!page.canOrder} onPressNext={page.next} />
    </>
  );
}

const styles = StyleSheet.create({ errorMessage: { paddingHorizontal: 24, paddingTop: 16 } });
