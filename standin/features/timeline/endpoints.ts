import { signed, type BackEnds } from '../../endpoint';
import { storeOf } from '../../lookups';

export const timelineBackEnds: BackEnds = {
  main: [
    signed('GET', '/api/v3/stores/new_post', (call) => ({
      data: call.world.timeline.newPosts[storeOf(call, call.query.get('storeId')).store_id] ?? 0,
    })),
  ],
};
