import type { Invoice } from '@/foundation/models/records';
import { dayOf } from '../core/time';
import type { Member } from '../records';
import { clubName, formatPrice } from './texts';

const stateTexts: Record<string, string> = {
  STATE_NOT_SENT: 'Not sent yet',
  STATE_SENT: 'Sent',
  STATE_SENT_PENDING_RESPONSE: 'Sent',
  STATE_DONE: 'Paid',
  STATE_REMINDER: 'Reminder',
  STATE_REMINDER_SERVICE: 'Reminder',
  STATE_DEBT_COLLECTION: 'Debt collection',
  STATE_PENDING_SEND: 'On its way out',
};

const a4Size = [595, 842];
const leftMargin = 72;

/** Replaces letters that the font lacks, and escapes the characters that have a meaning in a PDF string. */
const escapeText = (text: string) => text.replace(/[^ -ÿ]/g, '?').replace(/[\\()]/g, '\\$&');

const writeText = (text: string, x: number, y: number, font: string) =>
  `BT /${font} Tf ${x} ${y} Td (${escapeText(text)}) Tj ET`;

/** Joins objects into a PDF file: numbers them, and appends the table with the position at which each object starts. */
function buildPdf(objects: string[]): Buffer {
  const header = '%PDF-1.4\n';
  const numberedObjects = objects.map((object, index) => `${index + 1} 0 obj\n${object}\nendobj\n`);
  const objectOffsets = numberedObjects.map(
    (_, index) => header.length + numberedObjects.slice(0, index).join('').length,
  );
  const offsetTable = objectOffsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`);
  const tableOffset = header.length + numberedObjects.join('').length;
  const size = objects.length + 1; // the table begins with an entry for object 0, which doesn't exist
  return Buffer.from(
    `${header}${numberedObjects.join('')}xref\n0 ${size}\n0000000000 65535 f \n${offsetTable.join('')}` +
      `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${tableOffset}\n%%EOF\n`,
    'latin1', // one byte per character, because the table counts bytes
  );
}

/** Draws an invoice on a single page. PDF coordinates start in the bottom left corner. */
export function createInvoicePdf({ number, created, dueDate, totalAmount, state }: Invoice, member: Member): Buffer {
  const rows = [
    ['Member', `${member.firstName} ${member.lastName}`],
    ['Member number', member.customerNumber],
    ['Created', dayOf(created)],
    ['Due', dayOf(dueDate)],
    ['Amount', formatPrice(totalAmount)],
    ['State', stateTexts[state] ?? state],
  ];
  const pageContent = [
    '0.12 0.54 0.44 rg', // green
    writeText(clubName, leftMargin, 740, 'Bold 24'),
    '0 g', // black
    writeText(`Invoice ${number}`, leftMargin, 700, 'Bold 16'),
    ...rows.flatMap(([label = '', value = ''], index) => [
      writeText(label, leftMargin, 660 - 24 * index, 'Plain 12'),
      writeText(value, leftMargin + 120, 660 - 24 * index, 'Bold 12'),
    ]),
  ].join('\n');
  const createFont = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  // References such as `4 0 R` contain the position of an object in this list, counted from 1.
  return buildPdf([
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${a4Size.join(' ')}] /Contents 4 0 R /Resources << /Font << /Plain 5 0 R /Bold 6 0 R >> >> >>`,
    `<< /Length ${pageContent.length} >>\nstream\n${pageContent}\nendstream`,
    createFont('Helvetica'),
    createFont('Helvetica-Bold'),
  ]);
}
