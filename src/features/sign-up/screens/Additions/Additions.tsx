import { StyleSheet } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MFormErrorMessage } from '@/ui-kit/text/MFormErrorMessage/MFormErrorMessage';
import { StepFooter } from '../../components/StepFooter/StepFooter';
import { AdditionRow } from './AdditionRow';
import { type AdditionsProps, useAdditions } from './useAdditions';

/** Asks what else is wanted with the membership. */
export function Additions(props: AdditionsProps) {
  const { t } = useTranslation();
  const page = useAdditions(props);
  if (page.isNothingOffered && page.refusal) {
    return <MListEmptyCard placeholderSubTitle={page.refusal} iconName="frown" iconSize={80} />;
  }
  if (page.retry) return <FailedCard onTryAgain={page.retry} />;
  if (page.isLoading) return <LoadingCard text={t('subscription:loading')} />;
  const row = { isMember: page.isMember, onAdd: page.add, onRemove: page.remove };
  return (
    <>
      <PageForm contentContainerStyle={{ gap: 12 }} showsVerticalScrollIndicator={false}>
        {page.main.map((offer) => (
          <AdditionRow key={offer.id} {...row} offer={offer} count={page.count(offer)} />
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
          <AdditionRow key={offer.id} {...row} isSuggestion offer={offer} count={page.count(offer)} />
        ))}
      </PageForm>
      {page.refusal ? <MFormErrorMessage isDisplay message={page.refusal} containerStyle={styles.refusal} /> : null}
      <StepFooter disabled={!page.canOrder} onPressNext={page.next} />
    </>
  );
}

const styles = StyleSheet.create({ refusal: { paddingHorizontal: 24, paddingTop: 16 } });
