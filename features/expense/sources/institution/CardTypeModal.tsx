import { Text } from 'react-native';
import { BaseModal } from '#/ui/modals/BaseModal';
import { ClosePopupButton } from '../../frame/ClosePopupButton';
import { FinanceRegisterStyles } from '../FinanceRegisterStyles';
import { LinkButton } from '../LinkButton';

interface CardTypeModalProps {
  isVisible: boolean;
  onChoose: (clientTypeLevel: number) => void;
  onClose: () => void;
}

const question = '신한 카드 종류를 선택해 주세요.';

/** The place of each is its `clientTypeLevel`. */
const cardTypes = ['신용카드', '체크카드', '연구비 신용카드', '프리플러스 카드'];

export function CardTypeModal({ isVisible, onChoose, onClose }: CardTypeModalProps) {
  return (
    <BaseModal isVisible={isVisible} accessibilityLabel={question} boxStyle={FinanceRegisterStyles.modal}>
      <ClosePopupButton onPress={onClose} />
      <Text style={FinanceRegisterStyles.modalTitle}>{question}</Text>
      {cardTypes.map((text, level) => (
        <LinkButton key={text} text={text} height={56} fontSize={18} onPress={() => onChoose(level)} />
      ))}
    </BaseModal>
  );
}
