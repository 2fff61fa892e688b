/*
 * Draws the labelled time fields of an overtime decision and the outcome of one already made. The
 * parts keep no state of their own: a picked time goes up through a callback and is shown once the
 * parent passes it back, and the outcome is read from the request alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { OvertimeRequest } from '#/api/clients/workRecords';
import { HH_mm } from '#/core/configuration';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { Palette, Typography } from '#/ui/theme';
import { wholeMinute } from '../../records/recordTimes';
import { DateTimeRow } from './DateTimeRow';

/** `remark` follows the text, in red and in parentheses. */
export function FieldLabel({ text, remark }: { text: string; remark?: string }) {
  // Only undefined leaves the remark out; an empty string would still draw the parentheses.
  return (
    <Text style={styles.label}>
      {text}
      {remark !== undefined && <Text style={styles.remark}>{` (${remark})`}</Text>}
    </Text>
  );
}

interface TimeFieldProps {
  label: string;
  /**
   * Null when no time is known, which leaves the field to be filled in.
   */
  time: number | null;
  isFrozen: boolean;
  onChange: (time: number) => void;
}

/**
 * The picked Date is used and its text ignored, since one text can mean two instants when the
 * clocks go back. Seconds are dropped, so 01:40:07 is passed on as 01:40:00. A frozen field loses
 * the remark that it can be edited.
 */
export function TimeField({ label, time, isFrozen, onChange }: TimeFieldProps) {
  return (
    <View style={styles.half}>
      <FieldLabel text={label} remark={isFrozen ? undefined : strings.editTable} />
      <DateTimeRow
        label={label}
        mode="time"
        format={HH_mm}
        date={time}
        disabled={isFrozen}
        onDateChange={(_text, picked) => onChange(wholeMinute(picked.getTime()))}
      />
    </View>
  );
}

export function ReasonBox({ children }: { children: ReactNode }) {
  return (
    <View style={styles.box}>
      <Text style={styles.reason}>{children}</Text>
    </View>
  );
}

/** What was decided; nothing for a request that was not. */
export function StatusBox({ request }: { request: OvertimeRequest }) {
  const { request_status: requestStatus, decision_memo } = request;
  // An approval is sent with an empty memo, so a reason is drawn for a denial alone.
  if (requestStatus === 'CONFIRM') return <Text style={styles.status}>{strings.hasBeenApproval}</Text>;
  if (requestStatus !== 'DENIED') return null;
  return (
    <>
      <Text style={styles.status}>{strings.hasBeenDisapproval}</Text>
      <ReasonBox>{textOf(decision_memo)}</ReasonBox>
    </>
  );
}

const styles = StyleSheet.create({
  label: { ...Typography.body2, marginTop: 20, marginBottom: 8, color: Palette.metallicBlue },
  remark: { color: Palette.noticeRed },
  half: { flex: 1, justifyContent: 'flex-end' },
  box: { minHeight: 90, padding: 13, borderWidth: 1, borderColor: Palette.lightPeriwinkle, borderRadius: 3 },
  reason: { ...Typography.body1, color: '#486079' },
  status: {
    ...Typography.subtitle2,
    marginTop: 24,
    marginBottom: 8,
    padding: 13,
    textAlign: 'center',
    color: '#486079',
    backgroundColor: Palette.paleGreyFour,
  },
});
