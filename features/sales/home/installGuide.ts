/*
 * Builds the invitation that goes to the share sheet, with the workplace and the inviting user
 * named in its first paragraph.
 */
import { QUENDRIX_STORE_URL } from '#/core/configuration';
import type { ShareContent } from '#/platform/share';

/** Tells the sales staff how to put the call-recording app on their phones. */
export function installGuide(storeName: string, userName: string): ShareContent {
  const paragraphs = [
    `주식회사 ${storeName} 관리자 ${userName} 님이\n고객님을 본트렐 영업관리 시스템에 초대하셨습니다.`,
    '1. 고객님의 법인(업무용) 스마트폰에 퀜드릭스(Quendrix) 앱을 설치해주세요.',
    `[앱설치 URL]\n${QUENDRIX_STORE_URL}`,
    '2. 회원가입',
    '3. 앱 접근권한 승인 및 기본 전화앱으로 퀜드릭스을 설정',
    '4. 앱 설치 및 회원가입이 완료되면 관리자에게 회원가입하신 이메일 주소를 알려주세요.',
    '5. 관리자의 기록 조회권한 요청을 승인해주세요.',
    '6. 시스템 연동 완료!',
    'Every call with a customer, kept.\n세일즈맨을 위한 필수앱 퀜드릭스으로 고객과의 소중한 커뮤니케이션을 지키세요.',
  ];
  // A blank line parts the paragraphs; a single line break inside one keeps its lines together.
  return { title: '본트렐 영업관리 시스템 초대', message: paragraphs.join('\n\n') };
}
