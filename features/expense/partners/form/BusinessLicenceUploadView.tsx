import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';

interface BusinessLicenceUploadViewProps {
  businessLicenseImage?: { uri: string } | null;
  onPressChangePhoto: () => void;
  /** Whose certificate it is. */
  summaryTitle?: string;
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

const invitation = '사업자등록증 사진 올리기';

/** The picture of a registration certificate and, once there is one, what has been read from it. */
export function BusinessLicenceUploadView({
  businessLicenseImage,
  onPressChangePhoto,
  summaryTitle = '거래처 정보',
  ...read
}: BusinessLicenceUploadViewProps) {
  const address = read.companyAddressText && `${read.companyAddressText} ${read.companyAddressDetailText}`.trimEnd();
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={invitation}
        activeOpacity={0.8}
        onPress={onPressChangePhoto}
        style={styles.photoBox}
      >
        {businessLicenseImage ? (
          <Image source={{ uri: businessLicenseImage.uri }} style={styles.photo} />
        ) : (
          <>
            <Image source={ImageAssets.noImage} style={styles.noImage} />
            <Text style={styles.invitation}>{invitation}</Text>
            <Text style={styles.explanation}>
              {'OCR 기술을 이용해, 사업자등록증 이미지에서\n글자를 자동으로 인식해 입력합니다.'}
            </Text>
          </>
        )}
      </TouchableOpacity>
      {businessLicenseImage && (
        <>
          <View style={styles.heading}>
            <Text accessibilityRole="header" style={styles.headingText}>
              {summaryTitle}
            </Text>
          </View>
          <SummaryRow title="사업장 형태" value={read.companyTypeText} />
          <SummaryRow title="상호" value={read.companyNameText} />
          <SummaryRow title="사업자등록번호" value={read.companyRegNumberText} />
          <SummaryRow title="종사업장 번호" value={read.subCompanyRegNumText} />
          <SummaryRow title="대표자" value={read.ownerNameText} />
          <SummaryRow title="사업장 주소" value={address} />
          <SummaryRow title="업태" value={read.businessStatusText} />
          <SummaryRow title="종목" value={read.businessItemText} />
        </>
      )}
    </View>
  );
}

function SummaryRow({ title, value }: { title: string; value: string }) {
  return (
    <View style={styles.row}>
      <Text style={styles.rowTitle}>{title}</Text>
      <Text style={styles.rowValue}>{value || '-'}</Text>
    </View>
  );
}

const text = { fontFamily: nanumSquare.regular, fontSize: 14, lineHeight: 20 };

const styles = StyleSheet.create({
  photoBox: {
    height: 270,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderWidth: 1,
    borderColor: expenseColors.grey,
  },
  photo: { width: '100%', height: '100%' },
  noImage: { width: 95, height: 95 },
  invitation: { fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.black },
  explanation: { ...text, fontSize: 12, lineHeight: 18, textAlign: 'center', color: Palette.battleshipGrey },
  heading: { marginTop: 30, paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: Palette.black },
  headingText: { fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.black },
  row: { flexDirection: 'row', marginTop: 14 },
  rowTitle: { ...text, width: 120, color: Palette.black },
  rowValue: { ...text, flex: 1, color: Palette.battleshipGrey },
});
