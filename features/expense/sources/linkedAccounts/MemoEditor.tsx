import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { TextInput } from '#/ui/inputs/TextInput';
import { formStyles } from '../../partners/form/formStyles';
import { FinanceRegisterStyles } from '../FinanceRegisterStyles';
import { LinkButton } from '../LinkButton';

/** What the popup for an account's memo holds. */
export function MemoEditor({ storedMemo, onSave }: { storedMemo: string; onSave: (memo: string) => void }) {
  const [memo, setMemo] = useState(storedMemo);
  return (
    <>
      <Text style={FinanceRegisterStyles.modalTitle}>메모 수정</Text>
      <TextInput
        accessibilityLabel="메모"
        multiline
        value={memo}
        onChangeText={setMemo}
        placeholder="내용을 입력 하세요."
        selectTextOnFocus={false}
        style={[formStyles.field, formStyles.underline, styles.field]}
      />
      <LinkButton text="수정" height={40} onPress={() => onSave(memo)} />
    </>
  );
}

const styles = StyleSheet.create({ field: { maxHeight: 140, marginBottom: 10, textAlign: 'center' } });
