import { readdirSync, readFileSync } from 'node:fs';

const FOLDER = 'src/assets/fonts';
const POST_SCRIPT_NAME = 6;

/** Reads the PostScript name from the `name` table of a font file. The table begins with the number of records and the
 * offset of the texts, followed by a record of six numbers for each name. */
function readPostScriptName(font: Buffer) {
  const tableOffset = font.readUInt32BE(font.indexOf('name') + 8);
  const textsOffset = tableOffset + font.readUInt16BE(tableOffset + 4);
  const recordOffsets = Array.from(
    { length: font.readUInt16BE(tableOffset + 2) },
    (_, index) => tableOffset + 6 + 12 * index,
  );
  const recordOffset = recordOffsets.find((offset) => font.readUInt16BE(offset + 6) === POST_SCRIPT_NAME);
  if (!recordOffset) return undefined;
  const nameOffset = textsOffset + font.readUInt16BE(recordOffset + 10);
  return font.toString('latin1', nameOffset, nameOffset + font.readUInt16BE(recordOffset + 8)).replaceAll('\0', '');
}

it('every font file has a unique PostScript name, which iPhones need to load it', () => {
  const files = readdirSync(FOLDER).filter((file) => file.endsWith('.ttf'));
  const names = files.map((file) => readPostScriptName(readFileSync(`${FOLDER}/${file}`)));
  expect(names).toEqual(names.map(() => expect.stringMatching(/^[\w-]+$/)));
  expect(new Set(names).size).toBe(files.length);
});
