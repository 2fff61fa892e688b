/**
 * For the scene below. Its posts follow each change without a reload; only where the answer to one was lost does nobody
 * know what they say now.
 */
export const postsChanged = { needToUpdate: true } as const;
