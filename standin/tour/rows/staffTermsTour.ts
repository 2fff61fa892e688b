/*
 * Opens the scenes that settle the terms of employment: editing them, reading and signing the
 * contract, and signing for insurance. The contract scenes first need saved terms in the world,
 * which savedTerms stores under a fixed id and then passes on as a property. Both signing scenes
 * share one description of the signature pad.
 */
import type { staffScenes } from '#/app/scenes/staffScenes';
import { day } from '../../data/calendar';
import { fullName } from '../../data/people';
import { termsOf } from '../../features/staff/contracts';
import type { Played, TourRows } from '../tourRow';

type TermsScenes = 'staffInfoEdit' | 'contractHtml' | 'contractSignature' | 'insuranceSignature' | 'enrollStaffIntro';

/**
 * Used both as the key under which the terms are stored and as the property sent to the scene; the
 * two must match.
 */
const salaryId = 77;

/** The terms of the café's part-timer have just been saved. */
const savedTerms = {
  workplace: 101,
  // The terms are derived from the staff record of 2003, the same person that contractUserId
  // names.
  prepare: ({ world }: Played) => void (world.employment.salaries[salaryId] = termsOf(world.staff['101-2003']!)),
  properties: () => ({ companyName: '한빛 & 컴퍼니', ownerName: '한가람', salaryId, contractUserId: 2003 }),
};

/**
 * Holds only what the two signing scenes have in common, so each still brings its own workplace
 * and properties.
 */
const signaturePad = { shows: '서명하기', isSideways: true, wayOut: ['취소'] };

export const staffTermsTour: TourRows<Pick<typeof staffScenes, TermsScenes>> = {
  staffInfoEdit: {
    workplace: 101,
    // The ids come from the world, so the form edits the contract that the seed really gave this
    // person.
    properties: ({ world }) => {
      const { storeStaffId, contract } = world.staff['101-2003']!.pay!;
      const employeeNumber = contract.staffNum;
      return { store_id: '101', user_info: { user_id: 2003 }, storeStaffId, employeeNumber, weeklyPay: true };
    },
    shows: '월 소정근로시간',
    variants: {
      newcomer: {
        // A newcomer is sent without storeStaffId or employeeNumber, and isNewStaff marks the
        // difference.
        properties: () => ({ store_id: '101', user_info: { user_id: 2013 }, isNewStaff: true }),
        shows: '일정 추가하기',
      },
    },
  },
  contractHtml: { ...savedTerms, shows: '선택해주세요' },
  contractSignature: { ...savedTerms, ...signaturePad },
  insuranceSignature: {
    ...signaturePad,
    workplace: 101,
    isHostOnly: true,
    // Names, store name and address are read from the world and so follow the seed, while the
    // other personal and insurance values are fixed. The acquisition date is the day on which the
    // scene is opened.
    properties: ({ world }) => ({
      acquireDate: day(),
      peopleData: { key: '01', content: '18세 이상 당연취득' },
      healthData: { key: '00', content: '최초취득' },
      hireData: { key: '531', content: '주방장 및 조리사' },
      residentNumber: '900101-1000000',
      staffId: 2002,
      userName: fullName(world.people[2002]!),
      employeePhoneNumber: '010-5550-2002',
      departmentName: '매장',
      weeklyWorkTime: 37.5,
      monthlySalary: 3_000_000,
      ownerYn: 'N',
      faxNumber: '02-555-0199',
      companyOwnerName: fullName(world.people[1001]!),
      certificateNo: '123-45-67890',
      storeName: world.stores[101]!.store_name,
      storePhone: '02-555-0100',
      address: world.stores[101]!.detail_address,
    }),
  },
  enrollStaffIntro: { workplace: 101, shows: '방법1. 직원 초대하기' },
};
