/** The map service's library has no form for browsers. */
export const ServiceMap = undefined;
