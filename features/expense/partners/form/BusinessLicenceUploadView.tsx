/*
 * Puts the picture box of a certificate above a sheet of the facts read from it. The picture
 * decides whether the sheet appears, not the texts: without an image they stay hidden even when
 * filled. Reading the picture and keeping the texts are left to the parent.
 */
import { View } from 'react-native';
import { FactSheet } from './FactSheet';
import { LicencePhotoBox } from './LicencePhotoBox';

interface BusinessLicenceUploadViewProps {
  businessLicenseImage?: { uri: string } | null;
  onPressChangePhoto: () => void;
  companyTypeText: string;
  companyNameText: string;
  companyRegNumberText: string;
  subCompanyRegNumText: string;
  ownerNameText: string;
  companyAddressText: string;
  companyAddressDetailText: string;
  businessStatusText: string;
  businessItemText: string;
}

/** The picture of a client's registration certificate and, once there is one, what has been read from it. */
export function BusinessLicenceUploadView({
  businessLicenseImage,
  onPressChangePhoto,
  ...read
}: BusinessLicenceUploadViewProps) {
  // An empty main line gives an empty address, which the sheet shows as a dash even if there is a
  // detail line. With '새솔로 21' and no detail, the joining space is trimmed off the end.
  const address = read.companyAddressText && `${read.companyAddressText} ${read.companyAddressDetailText}`.trimEnd();
  return (
    <View>
      <LicencePhotoBox image={businessLicenseImage} onPress={onPressChangePhoto} />
      {businessLicenseImage && (
        <FactSheet
          heading="거래처 정보"
          facts={[
            ['사업장 형태', read.companyTypeText],
            ['상호', read.companyNameText],
            ['사업자등록번호', read.companyRegNumberText],
            ['종사업장 번호', read.subCompanyRegNumText],
            ['대표자', read.ownerNameText],
            ['사업장 주소', address],
            ['업태', read.businessStatusText],
            ['종목', read.businessItemText],
          ]}
        />
      )}
    </View>
  );
}
