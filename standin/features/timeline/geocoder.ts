/** The map provider's search for the addresses of the played postcode search. Some it knows only roughly, one not at all. */
import configuration from '../../configuration.json';
import { FileReply, open } from '../../endpoint';

const points = new Map([
  ['서울 강남구 테헤란로 152', { y: '37.5000242', x: '127.0365086' }],
  ['서울 중구 세종대로 110', { y: '37.5666103', x: '126.9783882' }],
  ['서울 송파구 올림픽로 435', { y: '37.5213000', x: '127.1067000' }],
  ['경기 성남시 분당구 백현동 532', { y: '37.3952969', x: '127.1104493' }],
  ['경기 이천시', { y: '37.2722000', x: '127.4350000' }],
]);

export const geocoderEndpoints = [
  open('GET', '/map-geocode/v2/geocode', ({ query, headers }) => {
    const isKnownClient =
      headers['x-ncp-apigw-api-key-id'] === configuration.MAP_API_CLIENT_ID &&
      headers['x-ncp-apigw-api-key'] === configuration.MAP_API_CLIENT_SECRET;
    if (!isKnownClient) return new FileReply('application/json', '{"error":"Authentication failed"}', 401);
    const point = points.get(query.get('query') ?? '');
    return { addresses: point ? [point] : [] };
  }),
];
