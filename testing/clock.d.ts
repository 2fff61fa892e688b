/**
 * Types the script text with which other global scopes get the tests' clock.
 */
export const clockScript: string;
