/** A browser makes room for the keyboard itself. */
export { Fragment as KeyboardRoot } from 'react';
