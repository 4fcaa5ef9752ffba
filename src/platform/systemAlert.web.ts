export function showSystemAlert(
  title: string,
  message: string,
  _text: string,
  onPress: () => void,
) {
  window.alert(`${title}\n\n${message}`);
  onPress();
}
