/* Queries wait longer than a second on a busy machine; those that succeed take no longer for it. */
require('@testing-library/react-native').configure({ asyncUtilTimeout: 15_000 });
