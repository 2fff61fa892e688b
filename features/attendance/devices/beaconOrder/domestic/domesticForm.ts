/*
 * Holds the shape of the domestic order form and the plain functions around it: filling it from a
 * workplace, checking it, and turning it into a Delivery.
 */
import type { Id } from '#/api/clients/endpoint';
import type { StoreAddress } from '#/api/clients/store';
import { textOf } from '#/core/serverValues';
import type { Delivery } from '../order';

export interface DomesticAddress {
  /** The region and its code, which is 0 while none is chosen. */
  address1: string;
  address1Key: Id;
  /** The district of that region, and its code. */
  address2: string;
  address2Key: number;
  detailAddress: string;
}

export interface MobileNumber {
  phoneFirstNumber: string;
  phoneMiddleNumber: string;
  phoneLastNumber: string;
}

export type DomesticForm = DomesticAddress & MobileNumber & { receiverName: string };

/**
 * Kept apart from emptyForm so that the address can be cleared without losing the name and the
 * number.
 */
export const noAddress: DomesticAddress = {
  address1: '',
  address1Key: 0,
  address2: '',
  address2Key: 0,
  detailAddress: '',
};

export const emptyForm: DomesticForm = {
  ...noAddress,
  receiverName: '',
  phoneFirstNumber: '010',
  phoneMiddleNumber: '',
  phoneLastNumber: '',
};

/**
 * Returns address fields alone, so merging them leaves the recipient and the number as typed.
 */
export function addressOf(workplace: StoreAddress): DomesticAddress {
  return {
    address1: textOf(workplace.city_name),
    address1Key: workplace.city_code,
    address2: textOf(workplace.city_detail),
    address2Key: workplace.city_detail_code,
    detailAddress: textOf(workplace.detail_address_e),
  };
}

const numberGroups = (form: MobileNumber) => [form.phoneFirstNumber, form.phoneMiddleNumber, form.phoneLastNumber];

/**
 * The district is checked by its code, not its text. Either code still at 0 fails the form.
 */
export function isAllFormValid(form: DomesticForm): boolean {
  const needed = [form.receiverName, form.address1, form.detailAddress, ...numberGroups(form)];
  return needed.every(Boolean) && form.address1Key !== 0 && form.address2Key !== 0;
}

/**
 * Region and district become one line, and the groups one number: 010, 1234 and 5678 give
 * "01012345678".
 */
export function deliveryOf(form: DomesticForm): Delivery {
  return {
    name: form.receiverName,
    address1: `${form.address1} ${form.address2}`,
    address2: form.detailAddress,
    phone: numberGroups(form).join('').trim(),
  };
}
