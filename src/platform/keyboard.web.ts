// Browsers move the field into view themselves.
export { ScrollView as KeyboardAwareScrollView } from 'react-native';
export { Fragment as KeyboardProvider } from 'react';
