import { signedPost } from './endpoint';

/** A crash as the server keeps it. */
export interface AppLogRecord {
  app_version: string;
  log_level: 'ERROR';
  log_type: 'APPLICATIONS';
  os_type: string;
  store_id: 0;
  user_id: string | null;
  contents: string;
}

/** Fails without an alert. */
export const insertLog = signedPost<AppLogRecord>('/api/v3/appLog/insertLog');
