/** What lies over the page. A phone's back button asks the one in front to close. */
export { Modal } from 'react-native';
