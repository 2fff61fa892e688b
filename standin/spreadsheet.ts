/** A workbook of one sheet in the Office Open XML format: a few XML parts in a zip archive. */
import { crc32 } from 'node:zlib';
import { escaped } from './escaped';

export const spreadsheetType = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';

type Cell = string | number;

/** Little-endian numbers, each with its length in bytes. */
function fields(...values: [value: number, bytes: 2 | 4][]): Buffer {
  // The pairs [20, 2] and [1, 4] give the bytes 14 00 01 00 00 00. A value too large for its
  // length makes writeUIntLE throw, so a count above 65535 in two bytes fails instead of being cut
  // off.
  return Buffer.concat(
    values.map(([value, bytes]) => {
      const field = Buffer.alloc(bytes);
      field.writeUIntLE(value, 0, bytes);
      return field;
    }),
  );
}

/**
 * A zip date keeps the day in its five lowest bits, the month in the next four and the years since
 * 1980 above them: 1 + (1 << 5) is 0x21. Zero would mean month 0 and day 0, which is no date.
 */
const [zipVersion, firstDayOf1980] = [20, 0x21];

/** The files are stored as they are, without compression. */
function zip(files: Record<string, string>): Buffer {
  // The archive lists its files twice: the entries carry the contents, and the directory at the
  // end says where each entry begins.
  const [entries, directory]: [Buffer[], Buffer[]] = [[], []];
  let offset = 0;
  for (const [path, text] of Object.entries(files)) {
    // Lengths and checksum have to be taken from the bytes, not from the text: a Korean syllable
    // is one character but three bytes in UTF-8.
    const [name, content] = [Buffer.from(path), Buffer.from(text)];
    // These 26 bytes are the same in the entry and in the directory: version, flags, method 0 for
    // stored, time and date, then checksum, both sizes, the length of the name and that of the
    // extra field. Without compression the two sizes are equal.
    const description = Buffer.concat([
      fields([zipVersion, 2], [0, 2], [0, 2], [0, 2], [firstDayOf1980, 2]),
      fields([crc32(content), 4], [content.length, 4], [content.length, 4], [name.length, 2], [0, 2]),
    ]);
    const entry = Buffer.concat([fields([0x04034b50, 4]), description, name, content]);
    entries.push(entry);
    // The ten zero bytes cover the comment length, the disk number and the attributes. The offset
    // written here must still be the start of this entry, so it is raised only afterwards.
    directory.push(fields([0x02014b50, 4], [zipVersion, 2]), description, Buffer.alloc(10), fields([offset, 4]), name);
    offset += entry.length;
  }
  const [count, listing] = [entries.length, Buffer.concat(directory)];
  // By now the offset is the total length of the entries, which is where the directory begins. The
  // first four zero bytes are two disk numbers, and the last two say that no comment follows.
  const end = fields([0x06054b50, 4], [0, 4], [count, 2], [count, 2], [listing.length, 4], [offset, 4], [0, 2]);
  return Buffer.concat([...entries, listing, end]);
}

const schemas = 'http://schemas.openxmlformats.org';
/**
 * The XML declaration must be the very first thing in a part, so nothing may be put before it, not
 * even a line break.
 */
const xml = (body: string) => `<?xml version="1.0" encoding="UTF-8" standalone="yes"?>\n${body}`;

/**
 * A target is relative to the folder that holds "_rels": "sheet.xml" linked from xl/_rels means
 * xl/sheet.xml. The workbook names its sheet by the same rId1.
 */
const linkTo = (type: string, target: string) =>
  xml(`<Relationships xmlns="${schemas}/package/2006/relationships">
<Relationship Id="rId1" Type="${schemas}/officeDocument/2006/relationships/${type}" Target="${target}"/></Relationships>`);

/** Texts go in as texts, so that a name that begins with "=" is no formula. */
const cellXml = (cell: Cell) =>
  typeof cell === 'number' ? `<c><v>${cell}</v></c>` : `<c t="inlineStr"><is><t>${escaped(cell)}</t></is></c>`;

/**
 * The first row decides how many columns get the width; without rows the range is the first column
 * alone.
 */
export function spreadsheet(sheetName: string, rows: readonly Cell[][]): Buffer {
  const partType = 'application/vnd.openxmlformats-officedocument.spreadsheetml';
  // The keys become the paths in the archive. Renaming a part means changing its key, its
  // PartName, which has a leading slash, and the link that targets it.
  return zip({
    '[Content_Types].xml': xml(`<Types xmlns="${schemas}/package/2006/content-types">
<Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/>
<Override PartName="/xl/workbook.xml" ContentType="${partType}.sheet.main+xml"/>
<Override PartName="/xl/sheet.xml" ContentType="${partType}.worksheet+xml"/></Types>`),
    '_rels/.rels': linkTo('officeDocument', 'xl/workbook.xml'),
    'xl/_rels/workbook.xml.rels': linkTo('worksheet', 'sheet.xml'),
    'xl/workbook.xml':
      xml(`<workbook xmlns="${schemas}/spreadsheetml/2006/main" xmlns:r="${schemas}/officeDocument/2006/relationships">
<sheets><sheet name="${escaped(sheetName)}" sheetId="1" r:id="rId1"/></sheets></workbook>`),
    'xl/sheet.xml': xml(`<worksheet xmlns="${schemas}/spreadsheetml/2006/main">
<cols><col min="1" max="${rows[0]?.length ?? 1}" width="18" customWidth="1"/></cols>
<sheetData>${rows.map((row) => `<row>${row.map(cellXml).join('')}</row>`).join('\n')}</sheetData></worksheet>`),
  });
}
