/*
 * Offers three ways to settle a bank entry and leaves the work to its caller. The handlers carry
 * the same names as the `ways` of useUnclassifiedHistory, which hides the sheet itself by setting
 * isAsking to false.
 */
import { WaysSheet } from '../listKit/WaysSheet';

interface UnclassifiedProcessSheetProps {
  isVisible: boolean;
  onClose: () => void;
  chooseDocuments: () => unknown;
  writeInvoice: () => unknown;
  markDone: () => unknown;
}

/** The three ways to settle a bank entry. */
export function UnclassifiedProcessSheet({
  chooseDocuments,
  writeInvoice,
  markDone,
  ...sheet
}: UnclassifiedProcessSheetProps) {
  return (
    <WaysSheet
      {...sheet}
      question="선택하신 입출금 내역을 어떻게 처리할까요?"
      remark="* 서류 : 세금계산서, 현금영수증 등"
      ways={[
        { title: '기존 발급 서류와 매칭', onPress: chooseDocuments },
        { title: '해당내역으로, 세금계산서 신규발행', onPress: writeInvoice },
        { title: '매칭/신규발행 없이, 완료처리', onPress: markDone },
      ]}
    />
  );
}
