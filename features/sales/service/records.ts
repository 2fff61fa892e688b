/** What the sales back end tells of leads, contacts, calls and the team. */

/** Epoch milliseconds, or a date text. */
export type SalesTime = number | string;

export interface SalesLeadTag {
  tagId: number;
  tagName: string;
  color?: string | null;
}

/** Somebody as a lead or a call-back names them. */
export interface NamedPerson {
  name?: string | null;
  profileImageUri?: string | null;
}

export type SalesLeadAssignStaff = NamedPerson;

export type SalesInboundRoute = 'QUENDRIX' | 'FLOATING' | 'MARKETING_APP' | 'MARKETING_WEB';

export interface SalesLeadRecord {
  salesLeadId: number;
  subject?: string | null;
  description?: string | null;
  contact?: NamedPerson | null;
  tags?: SalesLeadTag[] | null;
  spam?: boolean | null;
  isNew?: boolean | null;
  callCount?: number | null;
  memoCount?: number | null;
  recordCount?: number | null;
  leadAssignStaffs?: SalesLeadAssignStaff[] | null;
  inboundRoute?: SalesInboundRoute | (string & {}) | null;
  latestHistorySummary?: string | null;
}

export type SalesHistoryType = 'EMAIL' | 'SMS' | 'TEL' | 'MEMO' | 'INQUIRY';

export interface SalesAttachFile {
  attachFileId: number;
  fileName: string;
  /** "FILE" for what was attached, other words for what is part of the message. */
  attachFileType?: string | null;
}

export const FILE_UPLOADED = 1;
export const TRANSCRIPT_READY = 2;

export interface CallRecord {
  recordId: number;
  fileName?: string | null;
  fileUploadStatus?: number | null;
  transcriptStatus?: number | null;
  /** Where the file lies on the phone that recorded the call. */
  mobileStoragePath?: string | null;
}

export interface SalesHistoryEntry {
  /** The workplace where it was recorded, which may be an affiliated one. */
  storeId: number;
  leadId: number;
  historyId: number;
  type?: SalesHistoryType | null;
  receivePhone?: string | null;
  callStartDatetime?: SalesTime | null;
  durationSecond?: number | null;
  missedCall?: boolean | null;
  createdAt?: SalesTime | null;
  createdUserId?: number | null;
  createdUserName?: string | null;
  createdUserProfileImg?: string | null;
  body?: string | null;
  subject?: string | null;
  receivedEmail?: string | null;
  attachFiles?: SalesAttachFile[] | null;
  record?: CallRecord | null;
}

export interface SalesContactRecord extends NamedPerson {
  salesStoreContactId: number;
  salesStoreId: number;
  company?: string | null;
  department?: string | null;
  position?: string | null;
  phone?: string | null;
  email?: string | null;
}

/** Which of the recognised voices are the member of staff. */
export interface SpeakerLabel {
  keys: string[];
  userName: string;
  userId: number | null;
}

export interface TranscriptAlternative {
  transcript: string;
  select: boolean;
}

export interface TranscriptUtterance {
  /** A voice, such as "spk_0". */
  speaker: string;
  startTime: number;
  contents: TranscriptAlternative[];
}

export interface CallTranscript {
  speakerLabel?: SpeakerLabel | null;
  items?: TranscriptUtterance[] | null;
  langCodes?: string[] | null;
}

export interface SalesActivityRecord {
  activityType: 'CONTACT' | 'CALL' | 'MEMO';
  salesLeadId: number;
  /** With `{0}`, `{1}` for the arguments. */
  messageFormat?: string | null;
  messageArgs?: { value: string; style: 'bold' | 'color'; color?: string | null }[] | null;
  createdAt?: SalesTime | null;
  durationSecond?: number | null;
  profileImg?: string | null;
}

export interface SalesCallCounts {
  inbound: number;
  outbound: number;
  missed: number;
  recorded: number;
}

/** The contacts of one day. */
export interface SalesTrendPoint {
  count: number;
}

export interface CallBackSchedule {
  /** Above 0 for a call-back. */
  scheduleType?: number | null;
  startTime?: SalesTime | null;
  memo?: string | null;
  contact?: NamedPerson | null;
  leadPhone?: string | null;
  profileImg?: string | null;
  username?: string | null;
  /** When the call was made, if it was. */
  callbackStartDateTime?: SalesTime | null;
  salesStoreLeadId: number;
}

/** By day, as "YYYYMMDD". */
export type CallBackScheduleMap = Partial<Record<string, { scheduleList?: CallBackSchedule[] | null } | null>>;

/** A member of the sales staff. Replies differ in how they give the name, and in what they call the picture. */
export interface SalesUserRecord {
  userId: number;
  email?: string | null;
  /** "PENDING" while the invitation is open. */
  invitationStatus?: string | null;
  invitationId?: number | null;
  userName?: { name?: string | null; firstName?: string | null; lastName?: string | null } | null;
  profile_img?: string | null;
  profileImg?: string | null;
}
