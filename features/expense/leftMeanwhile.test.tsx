/*
 * Checks that a server answer arriving after the user has left a screen opens no further scene. A
 * table names the waits of the expense flows, with the service call to hold back and the steps
 * that lead to it. One shared test runs each row twice, once staying and once leaving before the
 * answer comes, and counts the calls to the router. The services are mocked, so a row's screen
 * gets as far as its held call on the answers prepared before each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { popScene } from '#/core/scenes';
import { hold } from '#/testing/heldCall';
import { renderScene, renderSceneHook, router } from '#/testing/scene';
import { useRevision } from './documents/revision/reason/useRevision';
import { useUnclassifiedHistory } from './documents/unclassified/useUnclassifiedHistory';
import { useClientChoice } from './documents/wizard/client/useClientChoice';
import { useProductChoice } from './documents/wizard/products/useProductChoice';
import { useDocumentTypes } from './documents/wizard/types/useDocumentTypes';
import { CostWriteDocumentsScreen } from './documents/writeMenu/CostWriteDocumentsScreen';
import { ClientManagerInfoDirectInputScreen } from './partners/addClient/contacts/ClientManagerInfoDirectInputScreen';
import { useNewClient } from './partners/addClient/company/useNewClient';
import { useClientWays } from './partners/ways/useClientWays';
import { addClientManager, addDirectClient, getClientList } from './service/clients';
import * as drafts from './service/drafts';
import { getIsStoreSetting } from './service/home';
import { getUnclassifiedList } from './service/matching';
import { getHometaxAccount, postFinanceRegister } from './service/sources';
import { ExpenseSettingsScreen } from './settings/ExpenseSettingsScreen';
import { FinanceLoginScreen } from './sources/financeLogin/FinanceLoginScreen';

jest.mock('./service/clients');
jest.mock('./service/drafts');
jest.mock('./service/home');
jest.mock('./service/matching');
jest.mock('./service/sources');
jest.mock('#/api/clients/user', () => ({ getRoleId: async () => ({ data: 4 }) }));

/**
 * The services are replaced by automatic mocks, but their types still describe the real functions;
 * this cast gives access to the mock methods.
 */
const call = (operation: unknown) => operation as jest.Mock;
const ok = (response: unknown) => ({ success: true, response });
/**
 * The action's promise is dropped on purpose. It may hang on the held call, and awaiting it here
 * would block the test before it could leave the screen or give the answer.
 */
const run = (action: () => unknown) => act(async () => void action());
const press = (text: string) => run(() => fireEvent.press(screen.getByText(text)));

const documentInfo = { documentId: 7, documentType: 'TaxInvoice' } as drafts.DocumentPreview;
const wizard = { route: 'costWriteDocuments', documentInfo } as const;

async function write(title: string) {
  await renderScene(<CostWriteDocumentsScreen />);
  await press(title);
}

/**
 * For steps whose hook offers goOn. It is read from the current result at the time of the call, so
 * it works on the state of the latest render.
 */
async function goOnFrom(useStep: () => { goOn(): unknown }) {
  const step = await renderSceneHook(useStep);
  await run(() => step.current.goOn());
}

/**
 * Each row holds the words for the test's title, the mocked call that stays unanswered, and the
 * steps that bring the app to that call. A new flow that opens a scene after a wait needs a row
 * here.
 */
const waits: [string, unknown, () => Promise<void>][] = [
  ['the permission to revise', getIsStoreSetting, () => write('(수정)세금계산서')],
  ['a new statement', drafts.postWriteDocument, () => write('거래명세서')],
  ['a new fixed cost', drafts.postWriteDocument, () => write('고정비 지출항목')],
  [
    'an invoice for a deposit',
    drafts.postWriteDocument,
    async () => {
      const history = await renderSceneHook(() => useUnclassifiedHistory({}));
      await run(history.current.ways.writeInvoice);
    },
  ],
  [
    'a revision',
    drafts.postEditPublishedDocument,
    async () => {
      // The later route replaces the one spread from wizard, so this step runs as if begun from
      // processDetail.
      const step = await renderSceneHook(() => useRevision({ ...wizard, route: 'processDetail' }));
      await run(step.current.revise);
    },
  ],
  ['the types of a document', drafts.patchDocumentInfo, () => goOnFrom(() => useDocumentTypes(wizard))],
  ['its client', drafts.patchDocumentInfo, () => goOnFrom(() => useClientChoice(wizard))],
  ['its products', drafts.patchDocumentInfo, () => goOnFrom(() => useProductChoice(wizard))],
  [
    'the login of the tax portal',
    getHometaxAccount,
    async () => {
      await renderScene(<ExpenseSettingsScreen />);
      await press('국세청 홈택스');
    },
  ],
  [
    'the login of a bank',
    postFinanceRegister,
    async () => {
      await renderScene(<FinanceLoginScreen route="costHome" kindType={0} financeId="0004" />);
      // The pattern matches the labels of both the user name and the password, so one loop fills
      // them in.
      for (const field of screen.getAllByLabelText(/아이디|비밀번호/)) fireEvent.changeText(field, 'daon');
      await press('연결하기');
    },
  ],
  [
    'the clients of the tax portal',
    getHometaxAccount,
    async () => {
      const ways = await renderSceneHook(() => useClientWays({ route: 'costClient' }));
      await run(ways.current.takeFromTaxPortal);
    },
  ],
  ['a new client', addDirectClient, () => goOnFrom(() => useNewClient({ route: 'costClient', isUploadInput: false }))],
  [
    'its contact',
    addClientManager,
    async () => {
      await renderScene(<ClientManagerInfoDirectInputScreen companyId={3} route="costClient" />);
      // The fields are found by a label that has the word for required before the field's name.
      for (const [field, text] of [
        ['이름', '이도현'],
        ['전화번호', '01012345678'],
        ['이메일', 'dohyeon@daon.example'],
      ] as const)
        fireEvent.changeText(screen.getByLabelText(new RegExp(`필수.*${field}`)), text);
      await press('다음');
    },
  ],
];

// These are the answers to the calls that come before or beside the held one. They are set before
// hold takes over the row's own operation, so the two do not clash.
beforeEach(() => {
  const client = { companyId: 3, companyInfo: {} };
  call(drafts.getDocumentInfo).mockResolvedValue(ok(documentInfo));
  call(drafts.writeDocumentClientList).mockResolvedValue(ok({ findCompanies: [], selectedCompany: client }));
  call(drafts.writeDocumentProductList).mockResolvedValue(ok({ findProducts: [] }));
  // An empty client list also answers the search for namesakes that comes before a new client is
  // added, so that row goes straight on to its add call.
  for (const list of [getUnclassifiedList, getClientList]) call(list).mockResolvedValue(ok([]));
});

test.each(waits)(
  'nothing opens after the wait for %s, once the screen has been left',
  async (_what, operation, begin) => {
    // The round that stays is the control: it must open exactly one scene. Without it, a row that
    // never reached its call would pass with a count of 0.
    for (const isLeft of [false, true]) {
      // Drops the calls counted in the round before.
      router.open.mockClear();
      // The hold must be in place before begin, or the call would be answered at once and there
      // would be no wait in which to leave.
      const answer = hold(operation);
      await begin();
      if (isLeft) await run(() => popScene());
      // One answer serves all rows. It joins the fields that the different operations are asked
      // for, such as companyId for a new client and the two settings for the tax portal.
      await answer(ok({ ...documentInfo, companyId: 3, hometaxSyncSetting: true, pfxFileSetting: true }));
      // Some open the next scene from a timer of their own.
      await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
      expect(router.open).toHaveBeenCalledTimes(isLeft ? 0 : 1);
      // Clears the tree so that the second round does not find the first one's texts and fields.
      screen.unmount();
    }
  },
);
