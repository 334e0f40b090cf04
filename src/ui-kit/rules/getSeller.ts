import type { ReceiptData } from '@/foundation/models/records';

type PartialRecord<Value> = { [Key in keyof Value]?: PartialRecord<Value[Key]> | null };

/** Formats the seller on a receipt in up to three lines: the company's name, its address, and the country. Returns "-"
 * if the receipt has no company or no address. */
export const getSeller = (sellerDetails?: PartialRecord<ReceiptData['sellerDetails']> | null) => {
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
  return parts.map(([part, suffix]) => (part ? `${part}${suffix}` : '')).join('');
};
