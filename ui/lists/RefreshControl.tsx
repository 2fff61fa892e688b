/** For the `refreshControl` of a scroll view or list. Their own `onRefresh` does nothing in a browser: use this. */
export { RefreshControl } from 'react-native';
