/*
 * Takes an invitation code and uses it to join the workplace that the scene was opened for. The
 * code goes out through an order that the screen keeps, which also knows how to look up whether
 * the workplace was joined. The scene closes itself once the order has succeeded, and shows itself
 * busy until then.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { inviteCodeValidate } from '#/api/clients/invitations';
import type { Id } from '#/api/clients/endpoint';
import { createOrder } from '#/api/order';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { TextInput } from '#/ui/inputs/TextInput';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import { nanumSquare, Palette } from '#/ui/theme';
import { useWorkplaceSending } from '../useWorkplaceSending';
import { loadGroups } from '../workplaceCreator';

declare module '#/core/scenes' {
  interface SceneProps {
    inviteExpense: { selectedStoreId: Id };
  }
}

/**
 * Also the field's accessibility label, since a placeholder is gone as soon as something is typed.
 */
const codeHint = '초대코드를 입력하세요';

/** A code counts only once: after a lost answer the list says whether it was accepted. */
const joining = (storeId: Id) =>
  createOrder<{ invitationCode: string }, unknown>({
    // Whatever code is typed, the order is about the same thing: joining this one workplace.
    about: () => 'joining',
    send: (record) => inviteCodeValidate(storeId, record),
    async look() {
      const workplaces = (await loadGroups()).flatMap(({ storeList }) => storeList);
      // Ids are compared as text, so that 4 and "4" are the same workplace.
      const joined = workplaces.find(({ store_id }) => String(store_id) === String(storeId));
      // Being listed is not enough: a workplace still marked `isinvited` is waiting for its code,
      // and counts as absent like one that is not in the list. `arrived` carries no reply because
      // `goOn` uses none.
      return joined && !joined.isinvited ? { arrived: undefined } : 'absent';
    },
  });

/** Asks for the code by which an invited user joins the workplace. */
export function InviteExpenseScreen({ selectedStoreId }: SceneProps['inviteExpense']) {
  const [code, setCode] = useState('');
  // The initializer runs once, so every press goes to the same order. One made anew on each render
  // would know nothing of a code sent before.
  const [join] = useState(() => joining(selectedStoreId));
  const scene = useOwnScene();
  const { isSending, send } = useWorkplaceSending();

  const goOn = () =>
    send(async () => {
      // A rejection skips the closing and goes on to `send`; the scene stays open with the code
      // still in its field.
      await join({ invitationCode: code });
      scene.close();
    });

  return (
    <FormScreen
      header={<CloseTitleHeader title="전달 초대코드 입력" />}
      footer={<BottomButton text="다음" onPress={goOn} />}
      isBusy={isSending}
    >
      <Text style={styles.greeting}>
        안녕하세요. 고객님,{'\n'}
        <Text style={styles.bold}>본트렐</Text> 입니다.
      </Text>
      <Text style={styles.prompt}>전달 받으신,{'\n'}초대코드를 입력해주세요.</Text>
      <TextInput
        value={code}
        onChangeText={setCode}
        placeholder={codeHint}
        accessibilityLabel={codeHint}
        autoCapitalize="none"
        autoCorrect={false}
        style={styles.code}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  greeting: { fontFamily: nanumSquare.regular, fontSize: 16, lineHeight: 26, color: Palette.dark },
  bold: { fontFamily: nanumSquare.bold },
  prompt: { marginTop: 24, fontFamily: nanumSquare.bold, fontSize: 24, lineHeight: 36, color: Palette.dark },
  code: {
    height: 50,
    marginTop: 30,
    borderBottomWidth: 2,
    borderBottomColor: Palette.deepSkyBlue,
    fontFamily: nanumSquare.regular,
    fontSize: 18,
    color: Palette.dark,
  },
});
