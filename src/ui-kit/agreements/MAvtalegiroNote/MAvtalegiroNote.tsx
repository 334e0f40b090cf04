import { useTranslation } from '@/foundation/util/translator';
import { AgreementNote, type AgreementNoteProps } from '../AgreementNote/AgreementNote';

/** Asks the member to complete their AvtaleGiro agreement, which is needed for direct debit in Norway. */
export function MAvtalegiroNote(props: AgreementNoteProps) {
  const { t } = useTranslation();
  return (
    <AgreementNote
      {...props}
      title={t('subscription:avtalegiroAgreement')}
      description={t('subscription:avtalegiroAgreementNotCompleted')}
      linkText={t('subscription:clickHereToEnterAvtalegiroDetails')}
    />
  );
}
