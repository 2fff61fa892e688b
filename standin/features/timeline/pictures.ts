/** Uploaded pictures, kept and served back. */
import type { World } from '../../data/world';
import { FileReply, open, refuse } from '../../endpoint';

/** Gives the address at which the picture is found from now on. */
export function keepPicture(world: World, subtype: string, data: string | undefined): string {
  // The subtype is served back as part of the content type, so just these four are taken. Missing
  // or empty data is refused too.
  if (!['jpeg', 'png', 'webp', 'gif'].includes(subtype) || !data) refuse(1400, '이미지를 읽을 수 없습니다.');
  const id = ++world.lastId;
  world.timeline.pictures[id] = { subtype, data };
  return `{web}/pictures/${id}`;
}

export function keepDataAddress(world: World, address: string): string {
  // An address of another form matches nothing and leaves data undefined, so keepPicture refuses
  // it.
  const [, subtype = '', data] = /^data:image\/(\w+);base64,(.*)$/.exec(address) ?? [];
  return keepPicture(world, subtype, data);
}

export const pictureEndpoints = [
  open('GET', '/pictures/:id', ({ ids, world }) => {
    const picture = world.timeline.pictures[Number(ids.id)];
    if (!picture) return new FileReply('text/plain', 'No such picture', 404);
    // The picture is kept as Base64 text and turned into bytes when it is served.
    return new FileReply(`image/${picture.subtype}`, Buffer.from(picture.data, 'base64'));
  }),
];
