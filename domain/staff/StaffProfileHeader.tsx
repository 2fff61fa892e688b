import { ProfileNamePosition } from './ProfileNamePosition';

interface StaffProfileHeaderProps {
  profileImg?: string | null;
  userName?: string | null;
  /** Usually from `getPayTypeText`. */
  salaryTitleText?: string | null;
}

/** Whom a screen or a request is about: portrait, name and how the person is paid. */
export function StaffProfileHeader({ profileImg, userName, salaryTitleText }: StaffProfileHeaderProps) {
  return <ProfileNamePosition profile={profileImg} name={userName} position={salaryTitleText} isOneLine />;
}
