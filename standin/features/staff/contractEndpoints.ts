/** Labour contracts: their preview, the employer's signature, and the signed document. */
import type { ContractSignRequest } from '#/api/clients/contracts';
import { day } from '../../data/calendar';
import { FileReply, open, refuse, signed, type Call } from '../../endpoint';
import { managedStore, memberOf } from '../../lookups';
import { contractPage, contractPdf } from './contractPage';
import type { Contract } from './contracts';

/** What a preview and a signature both name. */
function draftOf(call: Call, named: Partial<Record<keyof ContractSignRequest, unknown>>): Contract {
  // The store_id of the workplace found here is what the saved terms are compared with, so terms
  // of another workplace do not pass.
  const { store_id } = managedStore(call, call.ids.storeId);
  // An unknown salary_id gives undefined here, and Number(undefined) is NaN, which equals nothing.
  // The next check therefore refuses it, which is what lets the return use terms without a further
  // test.
  const terms = call.world.employment.salaries[String(named.salary_id)];
  if (Number(terms?.store_id) !== store_id || Number(terms?.user_id) !== Number(named.contract_user_id))
    refuse(50001, '고용정보를 찾을 수 없습니다.');
  // An empty name is refused just like a missing one, for a preview as well as for a signature.
  if (!named.contract_company_name || !named.contract_company_owner_name)
    refuse(50002, '회사명과 대표자명을 입력해주세요.');
  return {
    terms: terms!,
    companyName: String(named.contract_company_name),
    ownerName: String(named.contract_company_owner_name),
  };
}

function sign(call: Call): void {
  const body: ContractSignRequest = call.body;
  const draft = draftOf(call, body);
  // The seal wins over a picture sent with it: image stays undefined, and that is how the page and
  // the file later tell a seal from a signature.
  const image = body.contractBySeal ? undefined : body.signature_img;
  if (!body.contractBySeal && !image?.startsWith('data:image/')) refuse(50003, '서명을 확인해주세요.');
  // The number comes from the counter that posts and pictures use too. It is taken after the
  // checks above, so a refused draft or signature uses none up.
  const contractId = ++call.world.lastId;
  call.world.employment.contracts[contractId] = { ...draft, signed: { date: day(), image } };
  // The member points at the newest contract from now on, and the latest endpoint answers with
  // this id.
  memberOf(call, call.ids.storeId, body.contract_user_id).contract_id = contractId;
}

/**
 * Checks the caller against the workplace in the contract's terms, not against the path, because
 * two of the routes that use it carry nothing but a contract id.
 */
function contractOf(call: Call): Contract {
  const contract = call.world.employment.contracts[call.ids.contractId!] ?? refuse(50010, '근로계약서가 없습니다.');
  managedStore(call, contract.terms.store_id);
  return contract;
}

const path = '/api/v3/store/:storeId/contract';

/**
 * A preview takes its names from the query and a signature from the body, but both go through
 * draftOf and meet the same checks.
 */
export const contractEndpoints = [
  signed('POST', path, sign),
  signed('GET', `${path}/preview-string`, (call) => ({
    data: contractPage(call.world, draftOf(call, Object.fromEntries(call.query))),
  })),
  signed('GET', `${path}/latest`, (call) => {
    // A member without a contract is refused, so a reply from here does hold an id.
    const { contract_id } = memberOf(call, call.ids.storeId, call.query.get('contractUserId'));
    return { data: { contract_id: contract_id ?? refuse(50010, '근로계약서가 없습니다.') } };
  }),
  signed('POST', `${path}/:contractId`, (call) => void contractOf(call)),
  signed('GET', '/api/v3/contract/:contractId/string', (call) => ({
    data: contractPage(call.world, contractOf(call)),
  })),
  signed('GET', '/api/v3/contract/:contractId/download', (call) => {
    // Called for its refusals alone; the reply is just the address that contractFiles answers.
    contractOf(call);
    return { data: `{web}/contracts/${call.ids.contractId}` };
  }),
];

export const contractFiles = [
  open('GET', '/contracts/:contractId', ({ ids, world }) => {
    // A missing contract is answered with a plain 404 text, since this address gives a file and
    // not data.
    const contract = world.employment.contracts[ids.contractId!];
    if (!contract) return new FileReply('text/plain; charset=utf-8', '근로계약서가 없습니다.', 404);
    return new FileReply('application/pdf', contractPdf(world, contract));
  }),
];
