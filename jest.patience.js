/* Queries wait longer than a second on a busy machine; those that succeed take no longer for it. */
require('@testing-library/react-native').configure({ asyncUtilTimeout: 15_000 });

/* An alert that one test leaves unanswered would keep those of the next waiting. */
afterEach(() => jest.requireActual('./platform/alert').forgetAlerts());
