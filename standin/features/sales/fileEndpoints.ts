/** The host of recordings and attachments, and the portraits. */
import configuration from '../../configuration.json';
import { FileReply, open, unsigned, type Call } from '../../endpoint';
import { soundOf } from './conversation';
import { findEntry, recordPath, salesPath } from './lookups';

/**
 * The byte order mark at the front lets spreadsheet programs recognise UTF-8, without which the
 * Korean headings may come out garbled.
 */
const priceList = '\ufeff품목,규격,단가\n양파,15kg,21000\n감자,20kg,38000\n쌀,20kg,56000\n';

/**
 * The key is compared before the search, so a wrong one gets 401 whether or not the file exists. A
 * search that returns undefined becomes 404.
 */
function file(path: string, find: (call: Call) => FileReply | undefined) {
  return unsigned('GET', path, (call) => {
    if (call.headers.key !== configuration.SALES_CLIENT_KEY) return new FileReply('text/plain', 'Unknown client', 401);
    return find(call) ?? new FileReply('text/plain', 'No such file', 404);
  });
}

export const fileEndpoints = [
  file(recordPath, (call) => {
    const { record, durationSecond } = findEntry(call) ?? {};
    // The entry was found by its history id, so the record id of the path is still to be compared.
    // Without an entry or a record the left side is undefined and equals no number.
    const isThere = record?.recordId === Number(call.ids.recordId) && record.fileUploadStatus === 1;
    return isThere ? new FileReply('audio/wav', soundOf(durationSecond ?? 0)) : undefined;
  }),
  file(`${salesPath}/stores/:storeId/leads/histories/:historyId/attach/:attachFileId`, (call) => {
    const isThere = findEntry(call)?.attachFiles?.some((one) => one.attachFileId === Number(call.ids.attachFileId));
    return isThere ? new FileReply('text/csv;charset=UTF-8', priceList) : undefined;
  }),
];

/** A figure whose colour follows from the picture's name. */
export const portraitEndpoint = open('GET', '/portraits/:name', ({ ids }) => {
  // The same name gives the same hue, from 0 to 359. For "ab" it is 97 after the first letter,
  // then (97 * 31 + 98) % 360 = 225.
  const hue = [...(ids.name ?? '')].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 0);
  return new FileReply(
    'image/svg+xml',
    `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 120 120">
<rect width="120" height="120" fill="hsl(${hue}, 70%, 88%)"/>
<g fill="hsl(${hue}, 45%, 50%)"><circle cx="60" cy="46" r="22"/><circle cx="60" cy="118" r="44"/></g>
</svg>`,
  );
});
