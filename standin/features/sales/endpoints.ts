import type { BackEnds } from '../../endpoint';
import { activityEndpoints } from './activityEndpoints';
import { fileEndpoints, portraitEndpoint } from './fileEndpoints';
import { leadEndpoints } from './leadEndpoints';
import { teamEndpoints } from './teamEndpoints';
import { transcriptEndpoints } from './transcriptEndpoints';

export const salesBackEnds: BackEnds = {
  main: [...leadEndpoints, ...activityEndpoints, ...teamEndpoints, ...transcriptEndpoints],
  sales: fileEndpoints,
  web: [portraitEndpoint],
};
