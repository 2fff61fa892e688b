/** The map service's library has no version for browsers. */
export const ServiceMap = undefined;
