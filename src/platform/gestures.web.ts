// Browsers need no root for gestures. The package would come into the start script with all that
// any page uses of it.
export { View as GestureHandlerRootView } from 'react-native';
