/*
 * Joins the editor's, the day views' and the answers' endpoints into one list for the `main` back
 * end.
 */
import type { BackEnds } from '../../endpoint';
import { answerEndpoints } from './answers';
import { dayEndpoints } from './days';
import { editingEndpoints } from './editing';

export const scheduleBackEnds: BackEnds = { main: [...editingEndpoints, ...dayEndpoints, ...answerEndpoints] };
