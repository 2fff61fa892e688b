/** The explanations of the payroll settings. Their lines are broken and indented by hand. */
export interface Note {
  /**
   * For the amounts, `RemunerationSection` also uses this as the title of the section and the
   * label of its input.
   */
  title: string;
  /**
   * The pieces of one running text, in order. Line breaks and leading spaces are part of the
   * pieces themselves, so a piece that is to start on a new line has to bring its own break.
   */
  body: (string | { text: string; look: 'blue' | 'black' })[];
}

/**
 * Puts a break between the lines and none after the last. An empty first text therefore starts
 * with a break, which is how a plain piece moves to a new line after a marked one.
 */
const lines = (...texts: string[]) => texts.join('\n');
/**
 * Without `as const` the look would widen to string, and the notes would no longer satisfy `Note`.
 */
const blue = (...texts: string[]) => ({ text: lines(...texts), look: 'blue' as const });

/**
 * Ends in a bullet without a break, so that the blue formula that follows stands on the same line
 * as its bullet.
 */
const remunerationIntro = lines(
  '- 입력하신 정보들을 기반으로 자동으로 산출된 보수월액',
  '  입니다. 고객님이 수정가능하고, 입력된 액수를 기반으로',
  '  본트렐 앱내 취득 상실 신고시 자동으로 입력됩니다.',
  '- ',
);

/**
 * The keys that end in Amount are those of Settings, because `RemunerationSection` finds its note
 * by the name of the setting; rename both together. `satisfies` checks the entries against `Note`
 * but keeps the exact keys, so a wrong name fails to compile. The limits named in the texts are
 * wording alone: the amount fields take no bounds from them.
 */
export const notes = {
  withholding: {
    title: '원천징수 세액 비율 조정',
    body: [
      lines(
        '- 근로자 본인이 신청서를 작성하여, 원천징수의무자에게',
        '  제출시, 간이세액표 상 원천징수세액의 80%, 100%,',
        '- 120% 세가지중 선택할수 있다.',
        '  단, 세금을 내는 시기만 조정될뿐 1년 납부세액의 총액은',
        '   동일함.',
      ),
    ],
  },
  smallBusiness: {
    title: '중소기업 취업자 소득세 감면제도',
    body: [
      '- ',
      blue('중소기업에 취업한 청년/노년/장애인/경력단절 여성'),
      '에게\n ',
      blue(' 최대 90%까지 소득세를 감면'),
      '해 주는 제도입니다.\n  (',
      blue('최대 150만원 한도'),
      ')\n- 신청자격\n  1) 중소기업기본법 제2조의 중소기업에 다니는\n    ',
      blue(' 만 15~34세'),
      lines(
        ' 근로자: 5년간 90%',
        '     (군 복무기간은 나이 계산에 반영)',
        '  2) 만 60세 이상 근로자: 3년간 70%',
        '  3) 장애인복지법에 따른 장애인: 3년간 70%',
        '  4) 중소기업에서 1년 이상 일하다 임신, 출산, 육아로',
        '     퇴직하고 3~10년 안에 재취업한 여성: 3년간 70%',
        '- 단, ',
      ),
      blue(
        '전문·과학·기술 서비스업 중 전문서비스업(법무,',
        '  회계, 세무 등), 보건업(병원, 의원), 기술·직업훈련',
        '  학원이 아닌 교육서비스업, 최대주주·최대출자자·',
        '  대표자와 그 배우자 및 직계존비속, 친족, 금융·보험업,',
        '  기타 개인 서비스업',
      ),
      '은 ',
      { text: '제외대상', look: 'black' },
      lines(
        '',
        '- 국세청 홈페이지에서 감면 신청서를 내려받아 작성하고,',
        '  회사를 통해 제출한 근로자만 감면받을 수 있습니다.',
      ),
    ],
  },
  nationalPension: {
    title: '국민연금 제외대상',
    body: [
      '- ',
      blue(
        '만 60세이상인 근로자, 1개월 미만 근로하면서, 월8일',
        '  미만 또는 월 60시간 미만 근로하는 일용근로자,',
        '  1개월간 근로시간이 60시간 미만인 단시간근로자',
      ),
      lines(
        '는',
        '  국민연금 의무가입대상에서 제외되며, 그 이외의 모든',
        '  근로자는 의무적으로 국민연금을 가입해야합니다.',
      ),
    ],
  },
  healthInsurance: {
    title: '건강보험 제외대상',
    body: [
      '- ',
      blue(
        '1개월 미만, 월 8일미만으로 근로하는 일용근로자, 1개월',
        '  60시간 미만으로 근로하는 단시간근로자, 국가유공자,',
        '  의료급여 수급자등',
      ),
      lines(
        '은 건강보험 의무가입대상에서 제외',
        '  되며, 그 이외의 모든 사업장의 근로자는 건강보험을',
        '  가입해야합니다',
        '',
      ),
    ],
  },
  hireInsurance: {
    title: '고용보험 제외대상',
    body: [
      '- ',
      blue(
        '1개월 60시간 미만으로 근로하는 단시간근로자',
        '  (단, 근로시간이 60시간 미만이더라도, 3개월이상 계속',
        '  근로하는경우는 가입대상), 만 65세 이후로',
        '  고용된 자등',
      ),
      lines('은 고용보험 의무가입대상에서 제외되며,', '  그 이외의 근로자는 모두 가입대상.'),
    ],
  },
  nationalPensionAmount: {
    title: '국민연금 보수월액',
    body: [
      remunerationIntro,
      blue('(근로소득 - 비과세소득)'),
      '\n- 상한액 : 553만원, 하한액 : 33만원(2022년 7월 기준)',
    ],
  },
  healthInsuranceAmount: {
    title: '건강보험 보수월액',
    body: [
      remunerationIntro,
      blue('(근로소득 - 비과세소득 + 국외근로소득 비과세)'),
      '\n- 상한액 : 7,307,100원, 하한액 : 19,500원(2022년 기준)',
    ],
  },
  hireInsuranceAmount: { title: '고용보험 보수월액', body: [remunerationIntro, blue('(근로소득 - 비과세소득)')] },
} satisfies Record<string, Note>;
