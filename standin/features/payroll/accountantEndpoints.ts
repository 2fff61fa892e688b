/** The link by which a workplace's tax accountant joins it. */
import { signed } from '../../endpoint';
import { managedStore } from '../../lookups';

const week = 7 * 24 * 60 * 60 * 1000;

export const accountantEndpoints = [
  signed('GET', '/api/v3/taxAccountant/invite/create/store/:storeId', (call) => {
    const { store_name } = managedStore(call, call.ids.storeId);
    // Raises the world's shared counter, so each request yields a new link: a `lastId` of 41 gives
    // `{web}/accountant/42`. `{web}` stays in the reply as plain text, since it has no dollar
    // sign.
    const link = `{web}/accountant/${++call.world.lastId}`;
    return {
      resultVO: {
        link_url: link,
        due_date: Date.now() + week,
        invite_message: `${store_name}에서 세무사님을 초대합니다.`,
        detail_message: `아래 링크에서 가입하시면 ${store_name}의 근무기록과 급여내역을 내려받을 수 있습니다.\n${link}`,
      },
    };
  }),
];
