import type { ReceiptData } from '@/foundation/models/records';

type Parts<Value> = { [Key in keyof Value]?: Parts<Value[Key]> | null };

/** Up to three lines: the company, its street and town, its country. */
export const getSeller = (sellerDetails?: Parts<ReceiptData['sellerDetails']> | null) => {
  const { company, address } = sellerDetails ?? {};
  if (!company || !address) return '-';
  const parts: [unknown, string][] = [
    [company.name, ' \n'],
    [address.careOf, ' '],
    [address.street, ' '],
    [address.postalCode, ' '],
    [address.city, ' \n'],
    [address.country?.name, ' '],
  ];
  return parts.map(([part, ending]) => (part ? `${part}${ending}` : '')).join('');
};
