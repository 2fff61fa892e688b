/*
 * Fits an overtime request to the shared staff header, with its position turned into pay type
 * text; the item may be partial, so fields can be missing.
 */
import type { OvertimeRequest } from '#/api/clients/workRecords';
import { getPayTypeText } from '#/domain/staff/positionName';
import { StaffProfileHeader } from '#/domain/staff/StaffProfileHeader';

/** Whose overtime it is. */
export function Requester({ item }: { item: Partial<OvertimeRequest> }) {
  return (
    <StaffProfileHeader
      profileImg={item.profile_img}
      userName={item.user_name}
      salaryTitleText={getPayTypeText(item.position)}
    />
  );
}
