import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { AgreementNote, type AgreementNoteProps, DEFAULT_PADDING } from '../AgreementNote/AgreementNote';

type Props = AgreementNoteProps & { showTitle?: boolean };

export function MSignSignatureSection({ showTitle = false, ...note }: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  return (
    <>
      {showTitle ? (
        <MText
          type="primarySmBoldUpper"
          color={gray[100]}
          numberOfLines={1}
          style={{ marginHorizontal: note.paddingHorizontal ?? DEFAULT_PADDING }}
          testID={getTestID('signature')}
          title={t('subscription:signature')}
        />
      ) : null}
      <AgreementNote
        {...note}
        title={t('subscription:approveAndSignAgreements')}
        description={t('subscription:youNeedToApproveAndSign')}
        linkText={t('subscription:clickHereToContinue')}
      />
    </>
  );
}
