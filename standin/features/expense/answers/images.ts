/** The image store: what is uploaded is served back. */
import { FileReply, open, type Call } from '../../../endpoint';
import { required } from './workplaceCall';

/** Gives the picture's key. Its type may be an extension or a MIME type. */
export function storeImage({ world }: Call, folder: string, base64: unknown, type: unknown): string {
  const subtype = /png|gif|webp/i.exec(String(type))?.[0].toLowerCase() ?? 'jpeg';
  const key = `${folder}/${++world.lastId}.${subtype}`;
  world.expense.images[key] = { type: `image/${subtype}`, base64: required(base64, '이미지') };
  return key;
}

export const imageEndpoints = [
  open('GET', '/images/:folder/:name', ({ ids, world }) => {
    const image = world.expense.images[`${ids.folder}/${ids.name}`];
    if (!image) return new FileReply('text/plain', 'No such picture', 404);
    return new FileReply(image.type, Buffer.from(image.base64, 'base64'));
  }),
];
