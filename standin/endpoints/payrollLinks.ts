/** Who is known to the payroll-transfer service, and how they sign in to it. */
import { verify } from 'node:crypto';
import type { StaffLink, StoreLink } from '#/api/clients/payrollTransfer';
import { payrollStoreId, payrollUserId, store } from '../data/stores';
import { refuse, signed, type Call } from '../endpoint';
import { isOwnerOf, staffOf, storeOf } from '../lookups';

function staffLinks(call: Call): StaffLink[] {
  const staff = staffOf(call, storeOf(call, call.ids.storeId).store_id);
  return staff.flatMap(({ user_id, pay }) => {
    if (!pay) return [];
    const { storeStaffId, staffInfoId, settingMapperId, isPayrollAdmin } = pay;
    const ids = { storeStaffId, staffInfoId, settingMapperId };
    return [{ kelvoUserId: user_id, isPayrollAdmin, isAssociateZorvelService: true, ...ids }];
  });
}

function storeLink(call: Call): StoreLink {
  const { kelvoStoreId, kelvoUserId } = call.body;
  const { store_id, payrollUsers } = storeOf(call, kelvoStoreId);
  const userId = Number(kelvoUserId);
  if (!payrollUsers.includes(userId)) return { authenticated: false, storeId: null, userId: null };
  return { authenticated: true, storeId: payrollStoreId(store_id), userId: payrollUserId(userId) };
}

function giveOwner(call: Call): StoreLink {
  const { kelvoStoreId } = call.body;
  if (!isOwnerOf(call, kelvoStoreId)) refuse(3405, '권한이 없습니다.');
  storeOf(call, kelvoStoreId).payrollUsers.push(Number(call.account.userId));
  return storeLink(call);
}

function makeCompany({ body, world, account }: Call): void {
  const regNumber = String(body.companyRegNum);
  if (!/^\d{3}-\d{2}-\d{5}$/.test(regNumber)) refuse(3407, '사업자 등록번호를 확인해주세요.');
  const company = { id: ++world.lastId, name: body.companyName, regNumber };
  const opened = { store_id: ++world.lastId, store_name: body.storeName, company_id: company.id };
  world.companies[company.id] = company;
  world.stores[opened.store_id] = store({ ...opened, roles: { [account.userId]: 4 } });
}

const triesBeforeSuspension = 5;

function isSignedByItsKey({ payload, publicKey, signature }: Record<string, string>): boolean {
  try {
    const key = { key: Buffer.from(publicKey!, 'base64'), format: 'der', type: 'spki' } as const;
    return verify('sha256', Buffer.from(payload!), key, Buffer.from(signature!, 'base64'));
  } catch {
    return false;
  }
}

/** Any passcode is right until the user has chosen one. */
function signIn({ body, world, account }: Call): void {
  const passcode = world.passcodes[account.userId];
  if (passcode && passcode.wrongTries >= triesBeforeSuspension) {
    refuse(1319, '이용이 정지된 계정입니다.', { data: passcode.wrongTries });
  }
  if (body.loginType !== 'password' && !isSignedByItsKey(body)) refuse(3413, '생체 인증에 실패했습니다.');
  if (!passcode || body.loginType !== 'password') return;
  if (passcode.digest === body.password) passcode.wrongTries = 0;
  else refuse(3000, '비밀번호가 일치하지 않습니다.', { data: ++passcode.wrongTries });
}

const path = '/payroll/web/v2';
const accountPath = '/payroll/api/v1/zorvel/account/link-up';

export const payrollLinkEndpoints = [
  signed('GET', `${path}/kelvo-stores/:storeId/storeStaffs`, (call) => ({
    response: { storeStaffInfos: staffLinks(call) },
  })),
  signed('GET', `${path}/kelvo-users/:userId/kelvo-stores/:storeId`, (call) => ({
    response: { authenticated: storeOf(call, call.ids.storeId).payrollUsers.includes(Number(call.ids.userId)) },
  })),
  signed('POST', `${path}/mobile/stores`, (call) => ({ response: storeLink(call) })),
  signed('POST', `${path}/mobile/stores/user`, (call) => ({ response: giveOwner(call) })),
  signed('POST', '/payroll/api/v1/kelvo/companys/stores', makeCompany),
  signed('POST', `${accountPath}/login`, signIn),
  signed('POST', `${accountPath}/password`, ({ body, world, account }) => {
    world.passcodes[account.userId] = { digest: String(body.password), wrongTries: 0 };
  }),
];
