/** A scrolling page that keeps the field one types in above the keyboard. */
export { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';
