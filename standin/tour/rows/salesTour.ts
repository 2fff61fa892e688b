/*
 * Opens the sales scenes of workplace 203: its home, team, call histories, transcripts and
 * contacts. Rows mostly rely on the seeded world, while two helpers change it first, one by
 * emptying the team and one by naming a speaker. The transcript is reached by a press from the
 * history of lead 203001, so it depends on that row.
 */
import type { salesScenes } from '#/app/scenes/salesScenes';
import type { Played, TourRows } from '../tourRow';

/**
 * Shared by the rows that are tabs of the sales home and leave by the same back button.
 */
const tab = { workplace: 203, wayOut: ['뒤로 다온마트 영업'] };

/** Neither sales staff nor managers yet. */
function emptyTeam({ world }: Played): void {
  // Only roles and invitations are replaced; the other fields of the store stay. User 1001 remains
  // as the one role holder.
  Object.assign(world.stores[203]!, { roles: { 1001: 6 }, invitations: [] });
  world.sales.books[203]!.users = [];
}

function labelFirstVoice({ world, ask }: Played): void {
  // Lead, history and record are fixed here, and the record has the same number as its history.
  const path = '/v1/sales/sales-stores/203/stores/203/leads/203001/histories/203001000/record/203001000';
  // The speaker becomes whoever created the first history of the first lead. That entry has to be
  // the one named in the path, so the order of the seeded leads matters.
  const userId = world.sales.books[203]!.leads[0]!.histories[0]!.createdUserId;
  ask('POST', `${path}/transcript/label`, { key: 'spk_0', userId });
}

export const salesTour: TourRows<typeof salesScenes> = {
  salesHome: {
    ...tab,
    shows: '통화했습니다.',
    variants: { setup: { prepare: emptyTeam, shows: '설정 도우미' } },
  },
  salesNotificationList: { workplace: 203, shows: '부재중 전화가 있습니다.' },
  salesRecentHistoryList: { workplace: 203, shows: '메모를' },
  salesTeamManageMent: { workplace: 203, shows: '초대코드 만료' },
  teamManageAdd: {
    workplace: 203,
    properties: () => ({ onRefresh: () => {} }),
    shows: '통신비밀보호법',
    variants: {
      conditions: {
        inside: [{ type: 'new@kelvo.example', into: 'sales@example.com' }, '정보조회 권한 요청하기'],
        shows: '네, 권한요청하기',
      },
      member: {
        // The same scene serves an existing member when isExistMember is set, and then offers
        // removal instead of an invitation.
        properties: () => ({
          onRefresh: () => {},
          isExistMember: true,
          isStaff: true,
          passEmail: 'sales1@kelvo.example',
          userId: 20307,
        }),
        shows: '팀원삭제',
      },
    },
  },
  salesTranscriptDetail: {
    from: 'salesHistoryDetail',
    steps: ['AI 자동녹취록_통화녹음 203001000'],
    shows: '본인이 말한 대화를 선택해주세요.',
    variants: {
      labelled: { prepare: labelFirstVoice, shows: '이백 박스 정도요.' },
      correction: {
        prepare: labelFirstVoice,
        inside: ['대화수정: 네, 정기 납품 단가를 알고 싶어서요.'],
        shows: '화자변경',
      },
    },
  },
  salesHistory: { ...tab, shows: '견적요청' },
  salesHistoryDetail: {
    workplace: 203,
    // The transcript rows start here too, so another lead id would also take away the recording
    // they press.
    properties: () => ({ leadID: 203001, onMainRefresh: () => {} }),
    shows: '녹취록 생성완료',
    variants: {
      player: { inside: ['통화녹음 203001000.wav'], shows: '00:48' },
      sms: {
        inside: ['요청하신 단가표를 보내드립니다. 확인 후 연락 부탁드립니다.'],
        shows: '보낸사람',
      },
      newTag: { inside: ['+ 태그추가'], shows: '태그 추가' },
      assignees: { inside: ['서윤슬외 1명'], shows: 'sales1@kelvo.example' },
    },
  },
  salesCallBack: { ...tab, shows: '전화 걸기' },
  salesContact: { ...tab, shows: '새솔식품' },
  salesContactDetail: {
    workplace: 203,
    properties: () => ({ storeId: 203, contactId: 203000 }),
    shows: 'customer0@kelvo.example',
  },
};
