/*
 * Shows four required contact fields and an optional customer number, each in a row of its own.
 * The four are rendered from a small table.
 */
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { Detail } from '../DetailsSection/Detail';
import { DetailRow } from '../DetailsSection/DetailRow';
import { DetailsSection } from '../DetailsSection/DetailsSection';

type Props = { name: string; phone: string; address: string; email: string; customerNumber?: number };

/** The name and contact details of the person who pays or has paid. */
export function MPersonalDetails({ name, phone, address, email, customerNumber }: Props) {
  const { t } = useTranslation('subscription');
  // `field` is the React key, the translation key and the end of the test id, so renaming one
  // changes all three. `as const` keeps the names as literal types instead of plain strings. The
  // order here is the order on the screen.
  const rows = [
    { field: 'name', value: name },
    { field: 'phone', value: phone },
    { field: 'address', value: address },
    { field: 'email', value: email },
  ] as const;
  // The customer number is compared with `undefined`, so a number of 0 still gets its row.
  return (
    <DetailsSection heading={t('personalDetails')} headingTestID={getTestID('personal_details_header')}>
      {rows.map(({ field, value }) => (
        <DetailRow key={field}>
          <Detail label={t(field)} value={value} valueTestID={getTestID(`personal_details_${field}`)} />
        </DetailRow>
      ))}
      {customerNumber === undefined ? null : (
        <DetailRow>
          <Detail
            label={t('customerNumber')}
            value={customerNumber}
            valueTestID={getTestID('personal_details_customer_number')}
          />
        </DetailRow>
      )}
    </DetailsSection>
  );
}
