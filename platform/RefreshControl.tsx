/** Reloads a list that is pulled down at its upper end. Given to a list as `refreshControl`. */
export { RefreshControl } from 'react-native';
