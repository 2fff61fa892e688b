/*
 * Answers with a fixed list of variables, whatever the caller asks.
 */
import type { EnvironmentVariable } from '#/api/clients/environmentVariables';
import { signed } from '../../endpoint';

/**
 * The daily wage is eight times the hourly one, 10320 × 8 = 82560, so the two change together.
 */
const entities: EnvironmentVariable[] = [
  { variableName: 'MINIMUM_HOUR_WAGE', values: '10320' },
  { variableName: 'MINIMUM_DAILY_WAGE', values: '82560' },
];

export const variableEndpoints = [signed('GET', '/api/v3.1/environment_variables', () => ({ entities }))];
