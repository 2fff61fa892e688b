import { failedSignature } from '#/platform/biometricRecords';
import { availabilityProblem, signatureProblem } from './biometricMessages';

jest.mock('#/platform/device', () => ({ ...jest.requireActual<object>('#/platform/device'), isIOS: true }));

const lockedOut = ['Face ID 인증 시도 가능 횟수가 초과되었습니다.\n잠시 후 다시 시도해주세요.', 'pop_failedfaceid_ok'];
const nobodyKnown = [
  '등록된 Face ID가 없습니다. 기기의 설정 > Face ID 및 암호 화면에서 확인 후 이용해 주세요.',
  'pop_checkfaceid_ok',
];
const nothing = ['', ''];

describe('on iOS', () => {
  test.each([
    [{ available: false, error: -8 }, lockedOut],
    [{ available: false, error: -7 }, nobodyKnown],
    [{ available: true, error: -8 }, nobodyKnown],
    [{ available: true }, nothing],
  ])('a sensor that answers %j', (answer, problem) => {
    expect(availabilityProblem(answer, 'Face ID')).toEqual(problem);
  });

  test.each([
    [failedSignature(-25293), lockedOut],
    [failedSignature(9), nobodyKnown],
    [failedSignature('9'), nothing],
    [{ success: false, error: 'no JSON' }, nothing],
  ])('a prompt that ends with %j', (answer, problem) => {
    expect(signatureProblem(answer, 'Face ID')).toEqual(problem);
  });
});
