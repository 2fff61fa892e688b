/*
 * Lets the user pick a region in two steps, each on a wheel with one column of names. The wheel
 * answers with an index, which is looked up in the list that the names came from, and `choose`
 * receives the whole new choice.
 */
import type { Id } from '#/api/clients/endpoint';
import type { Region } from '#/api/clients/store';
import { listOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { WheelPicker } from '#/ui/wheelPicker/WheelPicker';

export type RegionEntry = Omit<Region, 'city_code'> & { city_code: Id };
export type SubRegionEntry = Region['detail'][number];

/** A new main region comes without a sub-region. */
export interface ChosenRegion {
  main?: RegionEntry;
  sub?: SubRegionEntry;
}

const nameOf = ({ region_name }: RegionEntry | SubRegionEntry) => textOf(region_name);

export function showPickerOfAddress1(
  regions: RegionEntry[],
  { main }: ChosenRegion,
  choose: (region: ChosenRegion) => void,
): void {
  // The names only fill the wheel and mark the present choice. The entry is found by index, so two
  // regions of the same name stay distinct.
  WheelPicker.show({
    title: strings.regionMainCategory,
    columns: [regions.map(nameOf)],
    selected: main && [nameOf(main)],
    maxTextLength: 15,
    onConfirm: ({ indexes: [index = 0] }) => choose({ main: regions[index] }),
  });
}

/** Opens nothing until there is a main region that has parts. */
export function showPickerOfAddress2({ main, sub }: ChosenRegion, choose: (region: ChosenRegion) => void): void {
  const parts = listOf(main?.detail);
  WheelPicker.show({
    title: strings.regionSubCategory,
    columns: [parts.map(nameOf)],
    selected: sub && [nameOf(sub)],
    // `main` is handed on because `choose` gets a complete choice, not a change to the old one.
    onConfirm: ({ indexes: [index = 0] }) => choose({ main, sub: parts[index] }),
  });
}
