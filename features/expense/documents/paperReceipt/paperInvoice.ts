import { storeTime } from '#/core/time';
import type { PickedPicture } from '#/platform/pickedPicture';
import { wholeAmount } from '#/ui/text/wholeAmount';
import type { FactBlock } from '../detail/detailFacts';

export interface PaperPhoto {
  uri: string;
  name: string;
  type: string;
}

export function photoOf({ uri, fileName, mime }: PickedPicture): PaperPhoto {
  return { uri, name: fileName || 'noname', type: mime || 'image/jpeg' };
}

export const samplePaperInvoice = () => ({
  businessNumber: '000-00-00000',
  totalBusinessNumber: '-',
  company: '(주)예시상사',
  representative: '홍길동',
  address: '서울특별시 중구 예시로 1',
  businessType: '서비스',
  sector: '소프트웨어자문개발공급',
  contactName: '김담당',
  depart: '경영팀',
  contact: '02-0000-0000',
  cellPhoneNumber: '010-0000-0000',
  emailAddress: 'sample@example.com',
  dateCreated: storeTime().format('YYYY-MM-DD'),
  taxItem: '운송비',
  standard: '-',
  quantity: 1,
  unitPrice: 190_000,
  taxAmount: 19_000,
});

export function paperInvoiceBlocks(invoice: ReturnType<typeof samplePaperInvoice>): FactBlock[] {
  return [
    {
      heading: '거래처 정보',
      facts: [
        ['사업자등록번호', invoice.businessNumber],
        ['종사업장 번호', invoice.totalBusinessNumber],
        ['상호', invoice.company],
        ['대표자', invoice.representative],
        ['사업장 주소', invoice.address],
        ['업태', invoice.businessType],
        ['업종', invoice.sector],
      ],
    },
    {
      heading: '담당자 정보 #1',
      facts: [
        ['담당자 이름', invoice.contactName],
        ['부서(팀)', invoice.depart],
        ['연락처', invoice.contact],
        ['휴대전화 번호', invoice.cellPhoneNumber],
        ['이메일 주소', invoice.emailAddress],
      ],
    },
    {
      heading: '품목정보',
      facts: [
        ['작성일', invoice.dateCreated],
        ['품목', invoice.taxItem],
        ['규격', invoice.standard],
        ['수량', wholeAmount(invoice.quantity)],
        ['단가', wholeAmount(invoice.unitPrice)],
        ['세액', wholeAmount(invoice.taxAmount)],
      ],
    },
  ];
}
