import type { Invoice } from '@/foundation/models/records';
import { dayOf } from '../core/time';
import type { Member } from '../records';
import { clubName, priceText } from './texts';

const states: Record<string, string> = {
  STATE_NOT_SENT: 'Not sent yet',
  STATE_SENT: 'Sent',
  STATE_SENT_PENDING_RESPONSE: 'Sent',
  STATE_DONE: 'Paid',
  STATE_REMINDER: 'Reminder',
  STATE_REMINDER_SERVICE: 'Reminder',
  STATE_DEBT_COLLECTION: 'Debt collection',
  STATE_PENDING_SEND: 'On its way out',
};

const a4 = [595, 842];
const left = 72;

/** The font knows Western letters only. Brackets and backslashes have a meaning in a PDF. */
const escapeText = (text: string) => text.replace(/[^ -ÿ]/g, '?').replace(/[\\()]/g, '\\$&');

const write = (text: string, x: number, y: number, font: string) =>
  `BT /${font} Tf ${x} ${y} Td (${escapeText(text)}) Tj ET`;

/** Numbers the objects, and ends with the table of where each of them begins. */
function assemble(objects: string[]): Buffer {
  const header = '%PDF-1.4\n';
  const parts = objects.map((object, index) => `${index + 1} 0 obj\n${object}\nendobj\n`);
  const starts = parts.map((_, index) => header.length + parts.slice(0, index).join('').length);
  const table = starts.map((start) => `${String(start).padStart(10, '0')} 00000 n \n`);
  const end = header.length + parts.join('').length;
  const size = objects.length + 1;
  return Buffer.from(
    `${header}${parts.join('')}xref\n0 ${size}\n0000000000 65535 f \n${table.join('')}` +
      `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${end}\n%%EOF\n`,
    'latin1', // one byte for each letter, as the table counts them
  );
}

/** One page that any reader of documents opens. */
export function writeInvoice({ number, created, dueDate, totalAmount, state }: Invoice, member: Member): Buffer {
  const rows = [
    ['Member', `${member.firstName} ${member.lastName}`],
    ['Member number', member.customerNumber],
    ['Created', dayOf(created)],
    ['Due', dayOf(dueDate)],
    ['Amount', priceText(totalAmount)],
    ['State', states[state] ?? state],
  ];
  const page = [
    '0.12 0.54 0.44 rg',
    write(clubName, left, 740, 'Bold 24'),
    '0 g',
    write(`Invoice ${number}`, left, 700, 'Bold 16'),
    ...rows.flatMap(([label = '', value = ''], index) => [
      write(label, left, 660 - 24 * index, 'Plain 12'),
      write(value, left + 120, 660 - 24 * index, 'Bold 12'),
    ]),
  ].join('\n');
  const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  return assemble([
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${a4.join(' ')}] /Contents 4 0 R /Resources << /Font << /Plain 5 0 R /Bold 6 0 R >> >> >>`,
    `<< /Length ${page.length} >>\nstream\n${page}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ]);
}
