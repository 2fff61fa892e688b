import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { StaffWorkingCounts } from '#/api/clients/attendanceStatistics';
import { numberOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { getPayTypeText } from '#/domain/staff/positionName';
import { StaffProfileHeader } from '#/domain/staff/StaffProfileHeader';
import { FButton } from '#/ui/buttons/FButton';
import { TextInput } from '#/ui/inputs/TextInput';
import { BaseModal } from '#/ui/modals/BaseModal';
import { popupStyles } from '#/ui/modals/popupStyles';
import { HighlightWord } from '#/ui/text/HighlightWord';
import { Palette, Typography } from '#/ui/theme';
import type { ProfileFacts } from '../profileFacts';
import { averageText, isFullyRated, type StarCount } from './review';
import { StaffRating } from './StaffRating';
import type { useRetirement } from './useRetirement';

type ReviewModalProps = ReturnType<typeof useRetirement>['modal'] & { profile: ProfileFacts };

export function RetirementReviewModal({ isModalVisible, onModalHide, ...form }: ReviewModalProps) {
  return (
    <BaseModal isVisible={isModalVisible} onModalHide={onModalHide} avoidKeyboard accessibilityLabel={strings.retire}>
      <ReviewForm {...form} />
    </BaseModal>
  );
}

/** Begins empty each time the popup opens. */
function ReviewForm({
  profile: { profileUrl, name, staffPosition },
  staffWorkingCntStat,
  retirementDate,
  onPressModalResign,
  onPressModalCancel,
}: Omit<ReviewModalProps, 'isModalVisible' | 'onModalHide'>) {
  const [starCount, setStarCount] = useState<StarCount>({});
  const [comment, changeComment] = useState('');
  const rating = (star: keyof StarCount) => ({
    count: starCount[star],
    onPress: (count: number) => {
      Keyboard.dismiss();
      setStarCount({ ...starCount, [star]: count });
    },
  });
  const resign = () => {
    Keyboard.dismiss();
    onPressModalResign({ starCount, comment });
  };
  const average = averageText(starCount);
  const isRated = isFullyRated(starCount);
  const button = { rounded: true, style: popupStyles.button, containerStyle: styles.button };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" bounces={false} contentContainerStyle={styles.form}>
      <View style={styles.row}>
        <StaffProfileHeader profileImg={profileUrl} userName={name} salaryTitleText={getPayTypeText(staffPosition)} />
        <Text style={[styles.average, average === '0.0' && styles.unrated]}>{average}</Text>
      </View>
      {Boolean(staffWorkingCntStat.has_schedule) && <AttendanceBar {...staffWorkingCntStat} />}
      <View>
        <StaffRating title={strings.commuteObservance} {...rating('star0')} />
        <StaffRating title={strings.workingFaithfulness} {...rating('star1')} />
        <StaffRating title={strings.workSkill} {...rating('star2')} />
      </View>
      <TextInput
        multiline
        maxLength={60}
        selectTextOnFocus={false}
        placeholder={strings.staffRatingTextInputPlaceholder}
        value={comment}
        onChangeText={changeComment}
        style={styles.memo}
      />
      <DateNotice retirementDate={retirementDate} />
      <View style={styles.row}>
        <FButton {...button} color="gray" onPress={onPressModalCancel}>
          <FButton.CommonText>{strings.cancel}</FButton.CommonText>
        </FButton>
        <FButton
          {...button}
          color="blue"
          bgColor={isRated ? '' : Palette.cloudyGrey}
          disable={!isRated}
          onPress={resign}
        >
          <FButton.CommonText>{strings.retire}</FButton.CommonText>
        </FButton>
      </View>
    </ScrollView>
  );
}

function AttendanceBar({ working_day, late_count, absence_count }: Partial<StaffWorkingCounts>) {
  const days = strings.formatString(strings.day, numberOf(working_day));
  return (
    <View style={styles.bar}>
      <Text style={styles.counts}>{`${strings.totalWorkingDay} ${days}`}</Text>
      <Text style={styles.counts}>
        {`${strings.late} ${numberOf(late_count)} | ${strings.absence} ${numberOf(absence_count)}`}
      </Text>
    </View>
  );
}

function DateNotice({ retirementDate }: { retirementDate: number | undefined }) {
  const day = storeTime(retirementDate).format('YYYY.MM.DD');
  return (
    <Text style={styles.notice}>
      <HighlightWord
        string={strings.formatString(strings.noticeResignDateConfirm, day)}
        highlight={strings.formatString(strings.noticeResignDateConfirmHighlight, day)}
        highlightStyle={styles.day}
      />
    </Text>
  );
}

const styles = StyleSheet.create({
  form: { gap: 14, padding: 16, paddingTop: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  average: { ...Typography.h1, color: Palette.deepSkyBlue },
  unrated: { color: Palette.cloudyGrey2 },
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    padding: 12,
    borderRadius: 4,
    backgroundColor: Palette.paleGreyFour,
  },
  counts: { ...Typography.body2, color: Palette.metallicBlue },
  memo: {
    ...Typography.body2,
    height: 88,
    padding: 12,
    textAlignVertical: 'top',
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 4,
    color: Palette.dark,
  },
  notice: { ...Typography.body2, textAlign: 'center', color: Palette.metallicBlue },
  day: { color: Palette.deepSkyBlue },
  button: { flex: 1 },
});
