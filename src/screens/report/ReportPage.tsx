/*
 * Puts the report form under a header in a window over the whole screen, and sends what it
 * collects through the caller's `send`. A press in the form goes to `report`, and the running
 * state comes back down as the form's `isLoading`. The owner holds `isShown`, so the page closes
 * only when the owner answers `onBack` by changing it.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackIcon } from '../../components/HeaderChrome';
import { SnackbarHost } from '../../components/sheets/SnackbarHost';
import { Text } from '../../components/Text';
import { useAsyncAction } from '../../components/useAsyncAction';
import { Window } from '../../components/sheets/Window';
import { colors } from '../../theme/colors';
import { CommonStyles } from '../../theme/styles';
import { ReportFeed } from './ReportFeed';

type ReportPageProps = {
  isShown: boolean;
  heading: string;
  question: string;
  /** The page closes when this has ended, and stays open if it fails. */
  send: (note: string, reason: string) => Promise<void>;
  onBack: () => void;
};

/** Reports a post or a fan zone, over the whole screen. Each opening starts with an empty form. */
export function ReportPage({ isShown, heading, question, send, onBack }: ReportPageProps) {
  // The page pads itself by these insets: a top inset of 47 gives the header a padding of 57.
  const { top, bottom } = useSafeAreaInsets();
  const { run, isRunning } = useAsyncAction(isShown);
  // A rejected `send` skips the `then`, so `onBack` isn't called and the typed note is still there
  // for another try.
  const report = (note: string, reason: string) => run(() => send(note, reason).then(() => onBack));
  return (
    <Window isShown={isShown} comesBy="slide" aria-label={heading} onRequestClose={onBack}>
      <View style={[styles.page, { paddingBottom: bottom }]}>
        <View style={[CommonStyles.headerStyle, styles.header, { paddingTop: top + 10 }]}>
          <BackIcon onPress={onBack} />
          <Text role="heading" style={CommonStyles.headingText}>
            {heading}
          </Text>
        </View>
        <ReportFeed question={question} isLoading={isRunning} onPress={report} />
      </View>
      <SnackbarHost />
    </Window>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: 10,
    paddingHorizontal: 5,
    zIndex: 1,
  },
});
