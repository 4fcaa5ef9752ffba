import { Alert } from 'react-native';

/** The phone's own alert with one button. There is no way round it. */
export const showSystemAlert = (
  title: string,
  message?: string,
  text = 'OK',
  onPress?: () => void,
) => Alert.alert(title, message, [{ text, onPress }], { cancelable: false });
