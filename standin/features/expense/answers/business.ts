/** The workplace's own registration, the reading of certificates, and its stamp. */
import type { BusinessLicenceOcrResult } from '#/features/expense/service/business';
import { signed, type Call } from '../../../endpoint';
import { nextId, type Books } from '../books/books';
import { storeImage } from './images';
import { forManagers, forMembers, found, oneOf, registrationNumber, required } from './workplaceCall';

/** Whatever the picture shows, it is read as one of these. */
const corporation: BusinessLicenceOcrResult = {
  type: 'COOPERATION',
  storeName: '주식회사 푸른식품',
  registrationNumber: '5558700321',
  ownerName: '오세린',
  address: '경기도 성남시 분당구 새솔로 77',
  bizType: '제조업',
  classification: '식료품',
};
const soleProprietor: BusinessLicenceOcrResult = {
  type: 'SOLE',
  storeName: '달빛공방',
  registrationNumber: '5552300654',
  ownerName: '임나래',
  address: '서울특별시 종로구 새솔길 5',
  bizType: '소매업',
  classification: '공예품',
};

/**
 * Puts a whole new registration in place of the old, so a field that the body leaves out is gone
 * afterwards. The checked values come after the spread to win over the raw ones, and as they are
 * worked out before the assignment, a check that throws leaves the old registration standing.
 */
function saveBusiness(books: Books, { body }: Call): void {
  books.business = {
    ...body,
    type: oneOf(['COOPERATION', 'SOLE'], body.type, '사업장 형태'),
    storeName: required(body.storeName, '상호'),
    ownerName: required(body.ownerName, '대표자'),
    registrationNumber: registrationNumber(body.registrationNumber),
  };
}

const uploaded = (call: Call) => ({
  fileType: oneOf(['CompanyStamp', 'Signature'], call.body.fileType, '전자서명 종류'),
  fileKey: storeImage(call, 'docu', call.body.fileData, call.body.fileDataType),
});

/**
 * Gives the entry itself, not a copy, so a replacement can write a new type and key into it while
 * its id stays. That endpoint looks the entry up before it stores the new image.
 */
const signatureOf = (books: Books, { ids }: Call) => found(books.signatures, 'storeDocuId', ids.id, '이미지');

export const businessEndpoints = [
  forMembers('GET', '', (books) => books.business ?? {}),
  forManagers('PATCH', '', saveBusiness),
  signed('POST', '/v1/expense/ocr/business-licence', ({ body }) => {
    // Called for its check alone: a picture must be sent, but `isPrivate` decides which of the two
    // readings comes back.
    required(body.fileData, '사업자등록증');
    return { response: body.isPrivate === 1 ? soleProprietor : corporation };
  }),

  forMembers('GET', '/docu', (books) => books.signatures),
  forManagers('POST', '/docu/upload', (books, call) => {
    // The image is stored first and the id drawn after it, so an upload that throws uses up no id.
    books.signatures.push({ ...uploaded(call), storeDocuId: nextId(books, 'other') });
  }),
  forManagers('PUT', '/docu/:id', (books, call) => void Object.assign(signatureOf(books, call), uploaded(call))),
  forManagers('DELETE', '/docu/:id', (books, call) => {
    // The entry comes out of this same list, so its index is found; an index of -1 would make
    // `splice` cut off the last entry.
    books.signatures.splice(books.signatures.indexOf(signatureOf(books, call)), 1);
  }),
];
