/*
 * Shows the roles that may read a post as a list of checkboxes, with a save button below. Loading,
 * selection and saving are left to useReadRoles; a press passes just the role's code to toggle,
 * and one press can change several rows. When the roles fail to load, a retry takes its place
 * under the question.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import type { ReadRole } from '#/api/clients/posts';
import type { SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { ChoiceRow } from '#/ui/choices/ChoiceRow';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { useReadRoles } from './useReadRoles';

declare module '#/core/scenes' {
  interface SceneProps {
    /**
     * The caller supplies the starting choice and receives the final one through the callback.
     */
    settingTimeLine: {
      storeId: string;
      /** With it the choice is saved here; a post that is not written yet has none. */
      postId?: number;
      /**
       * Left out, the scene starts with nothing chosen, and save asks for at least one role.
       */
      selectedRoleArray?: ReadRole[];
      /** Called once the choice holds. Its owner closes this scene. */
      selectedSettingAuth: (readRoles: ReadRole[], postId?: number) => void;
    };
  }
}

/** Who may read a post. */
export function SettingTimeLineScreen(properties: SceneProps['settingTimeLine']) {
  const { offer, items, selection, toggle, save, isBusy } = useReadRoles(properties);
  // The save button stands outside the scrolling part, so a long list does not push it away. A
  // role without a name is listed by its code.
  return (
    <Screen header={<CloseTitleHeader title="조회권한 설정하기" />} isBusy={isBusy}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.question}>이 글을 누구에게 보이게 할까요?</Text>
        {items.map(({ roleCode, roleName }) => (
          <ChoiceRow
            key={roleCode}
            role="checkbox"
            title={textOf(roleName) || roleCode}
            isChosen={selection.includes(roleCode)}
            onPress={() => toggle(roleCode)}
          />
        ))}
        {offer.hasFailed && <LoadFailed onRetry={offer.reload} />}
      </ScrollView>
      <BottomButton text="저장하기" onPress={save} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 4, padding: 18 },
  question: { ...Typography.subtitle1, marginTop: 10, marginBottom: 18, color: Palette.dark },
});
