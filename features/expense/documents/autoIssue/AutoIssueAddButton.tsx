import { useState } from 'react';
import { expenseDocumentType, type DocumentKind } from '../documentValues';
import { WaysSheet } from '../listKit/WaysSheet';
import { StepButton } from '../wizard/StepButtons';

const recurringKinds = ['TaxInvoice', 'SalesInvoice'] as const;

interface KindChoice {
  onChoose: (kind: DocumentKind) => unknown;
}

/** Asks which kind of document is to be issued by itself. */
export function AutoIssueAddButton({ onChoose }: KindChoice) {
  const [isAsking, setIsAsking] = useState(false);
  const choose = (kind: DocumentKind) => {
    setIsAsking(false);
    onChoose(kind);
  };
  return (
    <>
      <StepButton title="+ 자동 발행건 추가하기" onPress={() => setIsAsking(true)} />
      <AutoIssueKindSheet isVisible={isAsking} onChoose={choose} onClose={() => setIsAsking(false)} />
    </>
  );
}

function AutoIssueKindSheet({
  isVisible,
  onChoose,
  onClose,
}: KindChoice & { isVisible: boolean; onClose: () => void }) {
  return (
    <WaysSheet
      isVisible={isVisible}
      question="자동 발행할 문서의 종류를 선택해주세요."
      ways={recurringKinds.map((kind) => ({ title: expenseDocumentType(kind), onPress: () => onChoose(kind) }))}
      onClose={onClose}
      onPressOutside={onClose}
    />
  );
}
