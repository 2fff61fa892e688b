import { useState } from 'react';

/** A question in a popup. What was asked about is done once the popup has gone, and only if it was confirmed. */
export function useConfirmation<Subject>(act: (subject: Subject) => void) {
  const [question, setQuestion] = useState<{ subject: Subject; answer?: 'yes' | 'no' }>();
  const answerWith = (answer: 'yes' | 'no') => setQuestion((asked) => asked && { answer, ...asked });
  return {
    /** It stays while the popup leaves. */
    subject: question?.subject,
    ask: (subject: Subject) => setQuestion({ subject }),
    popup: {
      isVisible: question !== undefined && question.answer === undefined,
      onConfirm: () => answerWith('yes'),
      onClose: () => answerWith('no'),
      onModalHide(): void {
        if (question?.answer === 'yes') act(question.subject);
      },
    },
  };
}

export type ConfirmationPopup = ReturnType<typeof useConfirmation>['popup'];
