/** The first steps of a workplace, and its owner's wish to have the payroll done by the service. */
import { refuse, signed } from '../../endpoint';
import { managedStore, staffOf, storeOf } from '../../lookups';

export const setUpEndpoints = [
  /** A step is done when its result is there, or when `doneSteps` says so. */
  signed('POST', '/api/v3/store/walkthrough/status', (call) => {
    const { store_id, devices, invitations } = storeOf(call, call.body.storeId);
    const { commutePolicies, doneSteps } = call.world.setUp;
    return {
      status: {
        step1: devices.length > 0,
        step2: staffOf(call, store_id).length + invitations.length > 0,
        step3: store_id in commutePolicies,
        step4: false,
        ...doneSteps[store_id],
      },
    };
  }),
  signed('POST', '/api/v3/stores/:storeId/vontrel/lead-form', (call) => {
    const { store_id } = managedStore(call, call.ids.storeId);
    const { name, email, phone, contact_hour, bm_service } = call.body;
    if (!name || !email || !phone || !contact_hour || ![1, 2, 3, 4].includes(bm_service)) {
      refuse(1430, '입력한 내용을 확인해주세요.');
    }
    call.world.setUp.leadForms[store_id] = call.body;
  }),
];
