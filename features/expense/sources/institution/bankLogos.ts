import type { FinanceInstitution } from '../../service/sources';

/** In the order in which the banks are offered. */
const bankLogos = [
  { code: '0004', image: 'kbBank', width: 136, height: 37 },
  { code: '0081', image: 'hanaBank', width: 105, height: 28 },
  { code: '0088', image: 'shinhanBank', width: 107, height: 28 },
  { code: '0020', image: 'wooriBank', width: 96, height: 35 },
  { code: '0011', image: 'nhBank', width: 137, height: 30 },
  { code: '0003', image: 'ibkBank', width: 138, height: 55 },
  { code: '0007', image: 'shBank', width: 120, height: 31 },
  { code: '0002', image: 'kdbBank', width: 126, height: 19 },
  { code: '0023', image: 'scBank', width: 87, height: 35 },
  { code: '0027', image: 'citiBank', width: 110, height: 29 },
  { code: '0031', image: 'dgBank', width: 132, height: 22 },
  { code: '0032', image: 'bnkBank', width: 134, height: 35 },
  { code: '0034', image: 'kjBank', width: 112, height: 35 },
  { code: '0037', image: 'jbBnak', width: 106, height: 20 },
  { code: '0035', image: 'jejuBank', width: 116, height: 20 },
  { code: '0090', image: 'kakaoBank', width: 136, height: 30 },
  { code: '0103', image: 'sbiBank', width: 113, height: 30 },
  { code: '0039', image: 'bnkKNBank', width: 121, height: 17 },
  { code: '0045', image: 'mgBank', width: 128, height: 40 },
  { code: '0048', image: 'shinhyupBank', width: 110, height: 48 },
  { code: '0071', image: 'postBank', width: 108, height: 45 },
  { code: '0089', image: 'kBank', width: 106, height: 26 },
  { code: '0092', image: 'tossBank', width: 125, height: 32 },
] as const;

export const logoOf = (code: string) => bankLogos.find((logo) => logo.code === code);

function priorityOf({ code }: FinanceInstitution): number {
  const place = bankLogos.findIndex((logo) => logo.code === code);
  return place < 0 ? bankLogos.length : place;
}

/** Banks without a logo come last, in the server's order. */
export const sortBanks = (banks: readonly FinanceInstitution[]) =>
  [...banks].sort((one, other) => priorityOf(one) - priorityOf(other));
