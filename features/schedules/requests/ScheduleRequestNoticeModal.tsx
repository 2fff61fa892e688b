/*
 * Opens the shared denial dialog with its own placeholder, set after the spread so that a caller's
 * cannot replace it.
 */
import { strings } from '#/core/texts/strings';
import { DenialReasonModal, type DenialReasonModalProps } from '#/domain/history/DenialReasonModal';

export function ScheduleRequestNoticeModal(properties: DenialReasonModalProps) {
  return <DenialReasonModal {...properties} placeholder={`${strings.reasonForRejection}...`} />;
}
