import type { workplacesScenes } from '#/app/scenes/workplacesScenes';
import type { Played, TourRows } from '../tourRow';

const dashboardInfo = { storeId: 101, shipping: true };
/**
 * Passed directly as a properties function by the policy scenes when they are shown as a step of
 * the walkthrough. The const assertion keeps 'card' and true as literal types.
 */
const asStep = () => ({ walkThrough: 'card', isFinalStep: true, dashboardInfo }) as const;

/** The café has done all its steps long ago. */
function openSteps({ world }: Played): void {
  // Without this the café would count as finished, and the walkthrough would have no step left to
  // offer.
  world.setUp.doneSteps[101] = { step1: false, step2: false };
}

/**
 * The eight introduction pages form a chain in which each starts from the one before. Reaching
 * leadStep8 therefore takes seven presses after leadStep1, and a changed button label stops every
 * page behind it. Both search rows are for the host only, but their found variants turn that off
 * again.
 */
export const workplacesTour: TourRows<typeof workplacesScenes> = {
  mainStoreList: {
    shows: '다온마트 본점',
    wayOut: 'none',
    variants: { abroad: { user: '1002', shows: 'Maple Street Bakery' } },
  },
  addMainStore: { steps: ['+ 사업장 추가하기'], shows: '신규 사업장 추가' },
  inviteExpense: { steps: ['온누리상사 재무'], shows: '초대코드' },
  storeSearch: {
    shows: '모든지역',
    isHostOnly: true,
    variants: {
      found: {
        inside: [{ type: '한빛', into: '사업장명으로 검색하세요' }, '검색'],
        shows: '원하는 검색결과',
        isHostOnly: false,
      },
    },
  },
  storeCreation: { shows: '광역시도' },
  'storeSearch@Global': {
    user: '1002',
    shows: '현재 위치',
    isHostOnly: true,
    variants: {
      found: {
        inside: [
          { type: 'new', into: '도시 선택' },
          'New York, NY, US',
          { type: 'juniper', into: '사업장명으로 검색하세요' },
          '검색',
        ],
        shows: '원하는 검색결과',
        isHostOnly: false,
      },
    },
  },
  'storeCreation@Global': { user: '1002', shows: '도시 선택' },
  'storeInfoSetting@Global': { user: '1002', workplace: 401, shows: 'kelvo401' },
  storeInfoSettingEditGlobal: { from: 'storeInfoSetting@Global', steps: ['수정하기'], shows: 'United States (+1)' },
  storeInfoSetting: { workplace: 101, shows: '기기 등록 안됨' },
  storePayPolicy: {
    workplace: 101,
    shows: '5분 단위로 앞으로 당기기',
    variants: { abroad: { user: '1002', workplace: 401, shows: '10분 단위로 앞으로 당기기' } },
  },
  payPolicy: {
    workplace: 101,
    // This scene expects store_id, while uploadScheduleChart further down takes storeId.
    properties: () => ({ store_id: 101 }),
    shows: '급여일을 선택해주세요',
    variants: {
      month: { inside: ['10일', '1일'], shows: '당월 1일 ~ 당월 말일', wayOut: ['당월 1일 ~ 당월 말일', '뒤로'] },
      step: { properties: asStep, inside: ['25일', '16일'], shows: '사업장 정책', isHostOnly: true },
    },
  },
  payDayFromStoreInfoSetting: {
    workplace: 101,
    shows: '4시간 근무시 30분 휴식',
    isHostOnly: true,
    variants: { step: { properties: asStep, shows: '출/퇴근 정책' } },
  },
  payrollPolicyInstruction: { workplace: 101, properties: asStep, shows: '기본 정산내용', isHostOnly: true },
  uploadScheduleChart: { workplace: 101, properties: () => ({ storeId: 101 }), shows: 'Step4.', isHostOnly: true },
  walkThrough: {
    workplace: 101,
    prepare: openSteps,
    // Both steps are open at this point, so the first one, choosing a device, is what should
    // appear.
    properties: () => ({ dashboardInfo, mode: 'screen' }),
    shows: '출퇴근 기록을 위한 기기를 선택해보세요',
    isHostOnly: true,
    variants: {
      staff: {
        // Passes a status in which step1 is done, so the scene moves on to registering staff. The
        // card variant leaves out mode as well as the status.
        properties: () => ({ dashboardInfo, mode: 'screen', walkThroughStatus: { step1: true, step2: false } }),
        shows: '이제, 사업장에 직원들을 등록해봅시다',
      },
      card: { properties: () => ({ dashboardInfo }), shows: '정확한 출퇴근 기록을 원한다면!', wayOut: 'backKey' },
    },
  },
  leadStep1: { workplace: 101, shows: '해결할 수 없을까요?' },
  leadStep2: { from: 'leadStep1', steps: ['다음 (1/8)'], shows: '다음 (2/8)' },
  leadStep3: { from: 'leadStep2', steps: ['다음 (2/8)'], shows: '다음 (3/8)' },
  leadStep4: { from: 'leadStep3', steps: ['다음 (3/8)'], shows: '다음 (4/8)' },
  leadStep5: { from: 'leadStep4', steps: ['다음 (4/8)'], shows: '다음 (5/8)' },
  leadStep6: { from: 'leadStep5', steps: ['다음 (5/8)'], shows: '다음 (6/8)' },
  leadStep7: { from: 'leadStep6', steps: ['다음 (6/8)'], shows: '10,000,000원' },
  leadStep8: { from: 'leadStep7', steps: ['다음 (7/8)'], shows: '회원 가입하기' },
  kelvoConsulting: { workplace: 101, shows: '한빛카페 / 법인', isHostOnly: true },
};
