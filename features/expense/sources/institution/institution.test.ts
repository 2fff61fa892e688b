import { act } from '@testing-library/react-native';
import { handOff } from '#/core/handOff';
import { renderSceneHook, returnToScene, router } from '#/testing/scene';
import * as business from '../../service/business';
import * as sources from '../../service/sources';
import { sortBanks } from './bankLogos';
import { useInstitutionChoice } from './useInstitutionChoice';

jest.mock('../../service/business');
jest.mock('../../service/sources');
jest.mock('#/core/handOff');

const withCodes = (...codes: string[]) => codes.map((code, financeId) => ({ code, financeId, name: code }));
const answer = <Payload>(response: Payload) => ({ success: true, response });

test.each([
  { codes: ['0035', '0039', '0103', '0037', '0004'], order: [4, 3, 0, 2, 1] },
  { codes: ['0900', '0800', '0092'], order: [2, 0, 1] },
  { codes: ['0081', '0004', '0081'], order: [1, 0, 2] },
])('the banks $codes are offered in the order $order', ({ codes, order }) => {
  expect(sortBanks(withCodes(...codes)).map(({ financeId }) => financeId)).toEqual(order);
});

const wayBack = { route: 'accountCard', onRefresh: jest.fn() } as const;
const handedOn = { route: 'accountCard', onRefresh: expect.any(Function) };

interface Workplace {
  kindType: number;
  code: string;
  linked?: 'yes' | 'unknown';
  type?: 'SOLE';
}

async function pressNext({ kindType, code, linked, type }: Workplace) {
  const list = answer([{ code, financeId: 7, name: code }]);
  jest.mocked(handOff).mockClear();
  jest.mocked(sources.getBankList).mockResolvedValue(list);
  jest.mocked(sources.getCardList).mockResolvedValue(list);
  jest.mocked(sources.getRegisteredBanks).mockImplementation(async () => {
    if (linked === 'unknown') throw 'The user has read why';
    return answer([{ financeId: linked ? 7 : 8 } as sources.LinkedFinanceAccount]);
  });
  jest.mocked(business.getBusinessStoreInfo).mockResolvedValue(answer({ type: type ?? 'COOPERATION' }));
  const screen = await renderSceneHook(() => useInstitutionChoice({ ...wayBack, kindType }));
  await act(async () => screen.current.choice.toggle(0));
  await act(async () => screen.current.next());
  return screen;
}

test.each<[Workplace, string]>([
  [{ kindType: 0, code: '0004', linked: 'yes' }, 'registerList'],
  [{ kindType: 1, code: '0301', linked: 'yes' }, 'registerList'],
  [{ kindType: 1, code: '0301' }, 'registerIdPassword'],
  [{ kindType: 1, code: '0306', type: 'SOLE' }, 'registerIdPassword'],
  [{ kindType: 1, code: '0306', linked: 'unknown' }, 'registerIdPassword'],
])('%j goes straight on to %s', async (workplace, scene) => {
  await pressNext(workplace);
  expect(router.open.mock.calls).toEqual([[scene, { ...handedOn, kindType: workplace.kindType, financeId: 7 }]]);
  expect(handOff).not.toHaveBeenCalled();
});

test('a corporation is asked for the kind of card, also when the company is linked, and 0 is an answer', async () => {
  const screen = await pressNext({ kindType: 1, code: '0306', linked: 'yes' });
  expect(screen.current.cardTypeQuestion.isVisible).toBe(true);
  await act(async () => screen.current.cardTypeQuestion.onChoose(0));
  expect(router.open.mock.calls).toEqual([
    ['registerList', { ...handedOn, kindType: 1, financeId: 7, clientTypeLevel: 0 }],
  ]);
});

test('a link that may have arrived renews the linked institutions, and what lies below', async () => {
  await pressNext({ kindType: 1, code: '0301' });
  await returnToScene();
  jest.mocked(sources.getRegisteredBanks).mockClear();
  await act(async () => router.open.mock.lastCall[1].onRefresh());
  expect([sources.getRegisteredBanks, wayBack.onRefresh].map((one) => jest.mocked(one).mock.calls.length)).toEqual([
    1, 1,
  ]);
});
