/*
 * Fills the shared agreement note with the texts for signing, and can put a heading above it. The
 * link handler and the paddings pass through to the note.
 */
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { AgreementNote, type AgreementNoteProps, DEFAULT_PADDING } from '../AgreementNote/AgreementNote';

type Props = AgreementNoteProps & { showTitle?: boolean };

/** Asks the member to approve and sign their agreements. */
export function MSignSignatureSection({ showTitle = false, ...noteProps }: Props) {
  const { t } = useTranslation();
  // The heading stands outside the note, so it has to apply the same default itself: without a
  // `paddingHorizontal`, both use 23. A given 0 is kept, because `??` doesn't replace it.
  return (
    <>
      {showTitle ? (
        <LightText
          accessibilityRole="header"
          type="primarySmBoldUpper"
          numberOfLines={1}
          style={{ marginHorizontal: noteProps.paddingHorizontal ?? DEFAULT_PADDING }}
          testID={getTestID('signature')}
          title={t('subscription:signature')}
        />
      ) : null}
      <AgreementNote
        {...noteProps}
        title={t('subscription:approveAndSignAgreements')}
        description={t('subscription:youNeedToApproveAndSign')}
        linkText={t('subscription:clickHereToContinue')}
      />
    </>
  );
}
