/** Figures that the main back end keeps for all workplaces, such as the legal minimum wage. */
import { request } from '#/api/request';
import type { RequestParams } from '#/api/signing';
import { API_VERSION_31 } from '#/core/configuration';

export interface EnvironmentVariable {
  variableName: string;
  values: number | string;
}

const path = `${API_VERSION_31}/environment_variables`;

export const environmentVariables = (query?: RequestParams) =>
  request<{ entities: EnvironmentVariable[] }>(path, 'get', query);

/** Used by no screen yet. */
export const findByVariableName = (query?: RequestParams) => request(`${path}/search/findByVariableName`, 'get', query);
