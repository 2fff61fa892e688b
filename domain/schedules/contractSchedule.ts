/** The weekly pattern of somebody's contract, as its editor hands it to the terms of employment. */
export interface ContractScheduleItem {
  /** "HH:mm" */
  startTime: string;
  /** An end on the next day counts on from 24, up to "40:00". */
  endTime: string;
  /** 0 is Sunday. */
  dayType: number;
  schedule_template_id: number;
  template_color: string;
  template_name: string;
}

declare module '#/core/scenes' {
  interface SceneProps {
    contractScheduleEdit: {
      userName: string;
      user_id: number;
      /** Gets the pattern at each save, also an empty one. The editor stays open until its opener calls `close`. */
      getSchedule: (pattern: ContractScheduleItem[], close: () => void) => unknown;
    };
  }
}
