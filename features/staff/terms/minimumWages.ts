/** The legal minimum wages. They are shown beside the wage, and never held against it. */
import type { EnvironmentVariable } from '#/api/clients/environmentVariables';
import { textOf } from '#/core/serverValues';
import { wholeAmount } from '#/ui/text/wholeAmount';

export interface MinimumWages {
  minimumHourWage: string;
  minimumDailyWage: string;
}

const unknown = '-';

export const unknownMinimumWages: MinimumWages = { minimumHourWage: unknown, minimumDailyWage: unknown };

const wageText = ({ values }: EnvironmentVariable) => (/^\d/.test(textOf(values)) ? wholeAmount(values) : unknown);

/** What is missing stays as it was. A reply without the hourly wage changes nothing. */
export function readMinimumWages(entities: readonly EnvironmentVariable[], before: MinimumWages): MinimumWages {
  const variables = new Map(entities.map((entity) => [entity.variableName, entity]));
  const hourly = variables.get('MINIMUM_HOUR_WAGE');
  const daily = variables.get('MINIMUM_DAILY_WAGE');
  if (!hourly) return before;
  return { minimumHourWage: wageText(hourly), minimumDailyWage: daily ? wageText(daily) : before.minimumDailyWage };
}
