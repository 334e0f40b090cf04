import { readdirSync, readFileSync } from 'node:fs';

const FOLDER = 'src/assets/fonts';
const POST_SCRIPT_NAME = 6;

/** Reads the table of a font's names: a count and the place of the texts, then a record of six numbers for each name. */
function readPostScriptName(font: Buffer) {
  const table = font.readUInt32BE(font.indexOf('name') + 8);
  const texts = table + font.readUInt16BE(table + 4);
  const records = Array.from({ length: font.readUInt16BE(table + 2) }, (_, index) => table + 6 + 12 * index);
  const record = records.find((place) => font.readUInt16BE(place + 6) === POST_SCRIPT_NAME);
  if (!record) return undefined;
  const start = texts + font.readUInt16BE(record + 10);
  return font.toString('latin1', start, start + font.readUInt16BE(record + 8)).replaceAll('\0', '');
}

it('gives every font the name without which iPhones load none', () => {
  const files = readdirSync(FOLDER).filter((file) => file.endsWith('.ttf'));
  const names = files.map((file) => readPostScriptName(readFileSync(`${FOLDER}/${file}`)));
  expect(names).toEqual(names.map(() => expect.stringMatching(/^[\w-]+$/)));
  expect(new Set(names).size).toBe(files.length);
});
