/** Terms of employment as they were saved, and the labour contracts made from them. */
import type { EmploymentTermsRequest } from '#/api/clients/staff';
import { minutesOf } from '../../data/calendar';
import { fullName } from '../../data/people';
import type { StaffMember } from '../../data/staff';
import type { SharedWorld } from '../../data/world';

/** What a contract states of the terms. */
export type ContractTerms = Pick<
  EmploymentTermsRequest,
  | 'store_id'
  | 'user_id'
  | 'department'
  | 'rank'
  | 'employment_type'
  | 'contract_start_date'
  | 'contract_period'
  | 'probation_period'
  | 'salarySchedules'
  | 'position'
  | 'wage'
  | 'note'
>;

/**
 * The company and its owner are kept as texts from the time of signing, while the page looks up
 * the workplace and the employee anew each time it is made.
 */
export interface Contract {
  terms: ContractTerms;
  companyName: string;
  ownerName: string;
  /** Missing in a preview. Without an image it was signed with the seal. */
  signed?: { date: string; image?: string };
}

/**
 * A contract is drafted from an entry in salaries and, once signed, stored in contracts under its
 * own id.
 */
export interface Contracts {
  /** By `salary_id`. */
  salaries: Record<string, ContractTerms>;
  /** By `contract_id`. */
  contracts: Record<string, Contract>;
}

/**
 * Turns a staff member into terms. The join date serves as the start of the contract.
 */
export function termsOf(member: StaffMember): ContractTerms {
  const { store_id, user_id, department, rank, employment_type, contract_period, probation_period, position, wage } =
    member;
  // A member's day holds the minutes worked, a contract's day the break, so one is turned into the
  // other: 09:00 to 18:00 with a workMin of 480 gives 540 - 480 = 60.
  return {
    ...{ store_id, user_id, department, rank, employment_type, contract_period, probation_period, position, wage },
    contract_start_date: member.join_date,
    salarySchedules: member.schedules.map(({ workMin, ...day }) => ({
      ...day,
      breakTime: minutesOf(day.endTime) - minutesOf(day.startTime) - workMin,
    })),
    note: '',
  };
}

/**
 * Makes the contracts that members already have at the start. No terms are saved yet, so salaries
 * begins empty.
 */
export function createContracts({ staff, stores, people }: SharedWorld): Contracts {
  const contracts: Contracts['contracts'] = {};
  for (const member of Object.values(staff)) {
    if (!member.contract_id) continue;
    const { store_name, roles } = stores[member.store_id]!;
    // The first key of roles decides who is named as owner; JavaScript lists integer-like keys in
    // ascending order, however they were written. Without an image, these contracts count as
    // sealed.
    contracts[member.contract_id] = {
      terms: termsOf(member),
      companyName: store_name,
      ownerName: fullName(people[Object.keys(roles)[0]!]!),
      signed: { date: member.join_date },
    };
  }
  return { salaries: {}, contracts };
}
