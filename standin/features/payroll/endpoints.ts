import type { BackEnds } from '../../endpoint';
import { accountantEndpoints } from './accountantEndpoints';

export const payrollBackEnds: BackEnds = { main: accountantEndpoints };
