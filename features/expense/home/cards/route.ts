/** Where the screens that link a source come back to. */
export const route = 'costHome';
