export function showSystemAlert(
  title: string,
  message?: string,
  _text?: string,
  onPress?: () => void,
) {
  window.alert(message ? `${title}\n\n${message}` : title);
  onPress?.();
}
