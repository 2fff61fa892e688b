/*
 * Gathers the endpoints of the sales feature under the back end that serves them: JSON calls on
 * main, recordings and attachments on sales, and portraits on web.
 */
import type { BackEnds } from '../../endpoint';
import { activityEndpoints } from './activityEndpoints';
import { fileEndpoints, portraitEndpoint } from './fileEndpoints';
import { leadEndpoints } from './leadEndpoints';
import { noticeEndpoint } from './noticeEndpoint';
import { teamEndpoints } from './teamEndpoints';
import { transcriptEndpoints } from './transcriptEndpoints';

export const salesBackEnds: BackEnds = {
  main: [...leadEndpoints, ...activityEndpoints, ...teamEndpoints, ...transcriptEndpoints, noticeEndpoint],
  sales: fileEndpoints,
  web: [portraitEndpoint],
};
