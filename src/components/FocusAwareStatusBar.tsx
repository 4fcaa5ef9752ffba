import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

/** A page's own status bar, for as long as the page is in front. */
export const FocusAwareStatusBar = (props: StatusBarProps) =>
  useIsFocused() ? <StatusBar {...props} /> : null;
