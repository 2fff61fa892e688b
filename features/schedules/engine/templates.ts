/** The template panel's entries, and the colours that new templates get. */
import type { ScheduleKinds, ScheduleTemplate, TemplateReply } from '#/api/clients/schedules';
import { listOf, textOf } from '#/core/serverValues';
import { HOLIDAY_TYPE, isTimeOff, SCHEDULE_TYPE } from '#/domain/schedules/kinds';
import type { LoadedTemplates, ScheduleInsertInput, TemplatePanelItem } from '#/state/scheduleRecords';
import { hourAndMinute, joinTimes } from './scheduleTime';
import type { StagedTemplate } from './staging/schema';
import { compareTexts } from './textOrder';

// prettier-ignore
export const TEMPLATE_COLOR: readonly string[] = Object.freeze([
  '#EC6036', '#FCE117', '#B7DD61', '#25BC6E', '#4FC0E3', '#3368ED', '#651979', '#F4608A', '#FF8064', '#E4B600',
  '#698E19', '#3B6554', '#8EDEDB', '#275BB2', '#451954', '#E74154', '#EF7B07', '#E2CA3F', '#ADC345', '#1C6169',
  '#40C8CA', '#154080', '#AE55B1', '#C74479', '#F8A504', '#CAAD31', '#D2DC8D', '#727322', '#33E4E7', '#2AA0BF',
  '#6E3860', '#F28CB1', '#FCCA87', '#FAD469', '#9DBF89', '#88B868', '#99C8EA', '#68A5F4', '#915A97', '#F8BBCE',
]);

/**
 * Only colours new holiday templates; the panel's order goes by the schedule type and not by this
 * colour.
 */
const timeOffColor = '#595757';
/** Templates of this grey stand last. */
const greyColor = '#BFC3C9';

/** What tells one template from another. */
export type TemplateInput = Pick<
  ScheduleInsertInput,
  'name' | 'time' | 'line' | 'workState' | 'paidState' | keyof ScheduleKinds
>;

/**
 * A named state wins over the number beside it, and with neither the kind is 0. Staging a template
 * and looking one up both come through here, so that equal input gives equal kinds.
 */
export function kindsOf({ workState, paidState, schedule_type = 0, holiday_type = 0 }: TemplateInput): ScheduleKinds {
  return {
    schedule_type: workState ? SCHEDULE_TYPE[workState] : schedule_type,
    holiday_type: paidState ? HOLIDAY_TYPE[paidState] : holiday_type,
  };
}

/**
 * The colour is not compared: the same name, times and kinds in another colour still match. The
 * first such entry in the panel's order is given, or `undefined`.
 */
export function findTemplate(panel: readonly TemplatePanelItem[], input: TemplateInput): TemplatePanelItem | undefined {
  const { schedule_type, holiday_type } = kindsOf(input);
  return panel.find(
    (item) =>
      item.name === input.name &&
      item.time === joinTimes(input.time.startTime, input.time.endTime) &&
      item.schedule_type === schedule_type &&
      item.holiday_type === holiday_type,
  );
}

/** The colour for a template that comes after so many others. */
export function newTemplateColor({ workState, line }: TemplateInput, templatesBefore: number): string {
  // Comes before the line colour, so a holiday stays grey even when a colour was chosen.
  if (workState === 'holiday') return timeOffColor;
  // `||` lets an empty line colour fall through to the palette as well. The remainder starts the
  // palette again: after 39 others comes the last colour, after 40 the first.
  return line || TEMPLATE_COLOR[templatesBefore % TEMPLATE_COLOR.length]!;
}

/**
 * A template without an id gets 0, and is marked as paid only when it is time off too.
 */
function panelItem(template: ScheduleTemplate): TemplatePanelItem {
  const { schedule_type, holiday_type } = template;
  const [start, end] = [textOf(template.template_start_time), textOf(template.template_end_time)];
  return {
    id: template.schedule_template_id ?? 0,
    name: textOf(template.schedule_template_name),
    line: textOf(template.color),
    time: joinTimes(start, end),
    pay: isTimeOff(schedule_type) && holiday_type === HOLIDAY_TYPE.paid,
    template_start_time: start,
    template_end_time: end,
    schedule_type,
    holiday_type,
  };
}

/**
 * Goes through the same conversion as a saved template, so that both compare and sort alike. The
 * id 0 is shared by all staged entries; `localId`, the row's own id, tells them apart.
 */
function stagedPanelItem(row: StagedTemplate): TemplatePanelItem {
  const item = panelItem({
    schedule_template_id: 0,
    schedule_template_name: row.name,
    color: row.color,
    template_start_time: row.startTimeText,
    template_end_time: row.endTimeText,
    schedule_type: row.scheduleType,
    holiday_type: row.holidayType,
  });
  return { ...item, localId: row.id };
}

/**
 * Time off is asked for first, so a grey time-off template stays in group 1 and does not move to
 * the end.
 */
const groupOf = ({ schedule_type, line }: TemplatePanelItem) =>
  isTimeOff(schedule_type) ? 1 : line === greyColor ? 2 : 0;

/**
 * Hours may pass 24: "25:00" gives 1500 and sorts after "23:00" with 1380.
 */
function minutesOf(time: string): number {
  const [hour, minute] = hourAndMinute(time);
  return hour * 60 + minute;
}

/**
 * Each `||` goes on to the next key only when the difference so far is 0.
 */
const panelOrder = (a: TemplatePanelItem, b: TemplatePanelItem) =>
  groupOf(a) - groupOf(b) ||
  minutesOf(a.template_start_time) - minutesOf(b.template_start_time) ||
  minutesOf(a.template_end_time) - minutesOf(b.template_end_time) ||
  compareTexts(a.name, b.name);

/**
 * The count leaves staged templates out. Sorting works on the newly built array, so the caller's
 * `staged` keeps its order.
 */
export function formatTemplate(reply: TemplateReply, staged: readonly StagedTemplate[] = []): LoadedTemplates {
  const saved = listOf(reply.template_list).map(panelItem);
  return { template: [...saved, ...staged.map(stagedPanelItem)].sort(panelOrder), templateCount: saved.length };
}
