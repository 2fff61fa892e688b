/*
 * Fills the general picture box with the wording for a registration certificate; without an image
 * no uri is passed, so the invitation shows.
 */
import { PhotoBox } from './PhotoBox';

export const recognitionExplanation = 'OCR 기술을 이용해, 사업자등록증 이미지에서\n글자를 자동으로 인식해 입력합니다.';

/** Asks for the picture of a registration certificate. */
export function LicencePhotoBox({ image, onPress }: { image?: { uri: string } | null; onPress: () => void }) {
  return (
    <PhotoBox
      uri={image?.uri}
      invitation="사업자등록증 사진 올리기"
      explanation={recognitionExplanation}
      onPress={onPress}
    />
  );
}
