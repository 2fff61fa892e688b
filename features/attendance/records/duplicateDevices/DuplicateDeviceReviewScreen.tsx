/*
 * Lays out the review of shared phones: a fixed warning, then one section for each phone. All data
 * and actions come from `useDuplicateDevices`; the screen only binds them to the sections. Editing
 * concerns a single record, confirming a whole phone.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { DuplicateDeviceSection } from './DuplicateDeviceSection';
import { useDuplicateDevices, type ReviewedWorkplace } from './useDuplicateDevices';

/**
 * Merges this scene's parameters into the shared `SceneProps`, so the name 'abusingConfirm' is
 * typed with what the hook takes.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    abusingConfirm: ReviewedWorkplace;
  }
}

/** Clock-ins that several people made with one phone, to be confirmed or corrected. */
export function DuplicateDeviceReviewScreen(props: SceneProps['abusingConfirm']) {
  const review = useDuplicateDevices(props);
  // The retry stands above the sections and does not replace them, so phones still in
  // `duplicateList` remain visible after a failure. Keys join `parent_uuid` and `create_at`: one
  // phone may be listed twice if the times differ.
  return (
    <Screen isBusy={review.isSpinnerShow}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.warning}>
          <Image source={ImageAssets.icInfo} style={styles.icon} />
          <Text style={styles.warningText}>{strings.duplicateDeviceWarning}</Text>
        </View>
        {review.hasFailed && <LoadFailed onRetry={review.reload} />}
        {review.duplicateList.map((phone) => (
          <DuplicateDeviceSection
            key={`${phone.parent_uuid}-${phone.create_at}`}
            duplicatedInfo={phone}
            onPressRecord={review.edit}
            onConfirm={() => void review.confirm(phone)}
          />
        ))}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  warning: { flexDirection: 'row', gap: 8 },
  icon: { width: 18, height: 18, marginTop: 1 },
  warningText: { ...Typography.body2, flex: 1, color: Palette.metallicBlue },
});
