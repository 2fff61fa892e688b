/** The create form's wheels for times and for the reason of time off. */
import { strings } from '#/core/texts/strings';
import { spokenName } from '#/ui/spokenNames';
import { twoDigits } from '#/ui/text/twoDigits';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';
import { hourAndMinute } from '../../engine/scheduleTime';
import { latestEnd, withEnd, withStart, type Times } from './formValues';

/** Three low rows leave the form's times in sight on a phone held sideways. */
const formPicker = () => ({ confirmText: strings.complete, hasDimLayer: true, rowHeight: 51 });

const numbers = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, step) => twoDigits(first + step));

interface TimePickerOptions {
  which: keyof Times;
  times: Times;
  /** "Work" or "time off", for the question. */
  kindWord: string;
  /** Hears each turn of a wheel, and the times from before when the picker is cancelled. */
  onChange: (times: Times) => void;
  onHide: () => void;
}

export function showTimePicker({ which, times: before, kindWord, onChange, onHide }: TimePickerOptions): void {
  const isStart = which === 'startTime';
  const question = strings.formatString(isStart ? strings.startTimeSelect : strings.endTimeSelect, kindWord);
  const hours = isStart ? numbers(0, 23) : numbers(hourAndMinute(before.startTime)[0], hourAndMinute(latestEnd)[0]);
  const textsOf = (time: string) => [question, time.slice(0, 2), ':', time.slice(3)];
  let times = before;
  WheelPicker.show({
    ...formPicker(),
    columns: [[question], hours, [':'], numbers(0, 59)],
    selected: textsOf(before[which]),
    labels: ['', spokenName('hour'), '', spokenName('minute')],
    widths: [3, 1, 0.3, 1],
    onChange({ texts: [, hour, , minute] }) {
      times = (isStart ? withStart : withEnd)(times, `${hour}:${minute}`);
      WheelPicker.select(textsOf(times[which]));
      onChange(times);
    },
    onConfirm: () => onChange(times),
    onCancel: () => onChange(before),
    onHide,
  });
}

export function showContentPicker(contents: string[], selected: string, onConfirm: (content: string) => void): void {
  WheelPicker.show({
    ...formPicker(),
    columns: [[strings.selectTimeOffContent], contents],
    selected: [strings.selectTimeOffContent, selected],
    labels: ['', strings.content],
    onConfirm: ({ texts: [, content = ''] }) => onConfirm(content),
  });
}
