import type { Id } from '#/api/clients/endpoint';
import type { WayBack } from './linkFlow';

/** The `kindType` of the scenes that link an institution. */
export const financeKind = { bank: 0, card: 1 } as const;

/** What these scenes hand on once the institution is chosen. */
export interface InstitutionLink extends WayBack {
  kindType: number;
  /** A text when it comes from the host. */
  financeId: Id;
  /** The kind of card, where the company asks for it; 0 is one of them. */
  clientTypeLevel?: number | null;
}
