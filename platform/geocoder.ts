let mapKey = '';

/** Called once at start-up; the address look-ups use the key. */
export function initialiseGeocoder(key: string): void {
  mapKey = key;
}

export function geocoderKey(): string {
  return mapKey;
}
