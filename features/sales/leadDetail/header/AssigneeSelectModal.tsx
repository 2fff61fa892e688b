import { useRef, useState } from 'react';
import { showToast } from '#/ui/toast/showToast';
import { PageModal } from '../../frame/PageModal';
import { AssigneeList } from './AssigneeList';

interface AssigneeSelectModalProps {
  leadId: number;
  isModalVisible: boolean;
  onPressClose: () => void;
  onLeadRefresh: () => Promise<void>;
}

/** Changes who looks after a lead. The search text outlasts the popup; all else is loaded at each opening. */
export function AssigneeSelectModal({ leadId, isModalVisible, onPressClose, onLeadRefresh }: AssigneeSelectModalProps) {
  const [searchText, setSearchText] = useState('');
  const hasTried = useRef(false);

  function finish() {
    onPressClose();
    showToast('담당자가 변경 되었습니다.');
  }

  /** Also after a lost answer: the change may have arrived. */
  function refreshIfTried() {
    if (hasTried.current) void onLeadRefresh();
    hasTried.current = false;
  }

  return (
    <PageModal
      title="담당자 지정(중복선택 가능)"
      isVisible={isModalVisible}
      onPressClose={onPressClose}
      onModalHide={refreshIfTried}
    >
      <AssigneeList
        leadId={leadId}
        firstSearchText={searchText}
        onChangeSearchText={setSearchText}
        onCancel={onPressClose}
        onTry={() => (hasTried.current = true)}
        onAssigned={finish}
      />
    </PageModal>
  );
}
