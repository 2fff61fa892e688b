/*
 * Draws one row for each work log and, when existing records are edited, a line below them that
 * adds another. It holds no state: every event of a row goes up as the row's key, with a function
 * that makes the new row from the old one where something changes.
 */
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Palette } from '#/ui/theme';
import { IconLine } from './IconLine';
import { WorkLogRow } from './WorkLogRow';
import { withEnd, withStart, withWorkingToggled, type WorkLog } from './workLogs';

interface WorkLogListProps {
  workLogs: readonly WorkLog[];
  /**
   * True while a single new record is made: the lines that add and remove are then left out.
   */
  byCreateWorkLogButton: boolean;
  selectedDate: number | Date | null;
  isEndTooEarly: (log: WorkLog) => boolean;
  /**
   * `change` receives the row as it is when the update is applied, not as it was drawn.
   */
  onChangeWorkLog: (key: string, change: (log: WorkLog) => WorkLog) => void;
  /**
   * Takes the key, since an added row has no `rolls_id`.
   */
  onRemoveWorkLog: (key: string) => void;
  onPressAddWorkLogButton: () => void;
}

export function WorkLogList({
  workLogs,
  byCreateWorkLogButton,
  selectedDate,
  isEndTooEarly,
  onChangeWorkLog,
  onRemoveWorkLog,
  onPressAddWorkLogButton,
}: WorkLogListProps) {
  return (
    <>
      {workLogs.map((item) => (
        <WorkLogRow
          key={item.key}
          item={item}
          selectedDate={selectedDate}
          isEndTooEarly={isEndTooEarly(item)}
          byCreateWorkLogButton={byCreateWorkLogButton}
          onStartTimeChange={(time) => onChangeWorkLog(item.key, (log) => withStart(log, time))}
          onEndTimeChange={(time) => onChangeWorkLog(item.key, (log) => withEnd(log, time))}
          onPressOnWorkingButton={() => onChangeWorkLog(item.key, withWorkingToggled)}
          onPressAlert={() => onRemoveWorkLog(item.key)}
        />
      ))}
      {!byCreateWorkLogButton && (
        <IconLine
          icon={ImageAssets.icon_add_worklog}
          text={strings.addForSchedule}
          color={Palette.deepSkyBlue}
          onPress={onPressAddWorkLogButton}
        />
      )}
    </>
  );
}
