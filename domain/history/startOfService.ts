/** No history reaches back before this instant. */
export const startOfService = Date.UTC(2014, 0, 1);
