import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackIcon } from '../../components/HeaderChrome';
import { SnackbarHost } from '../../components/SnackbarHost';
import { Text } from '../../components/Text';
import { Window } from '../../components/Window';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import { CommonStyles } from '../../theme/styles';
import { ReportFeed } from './ReportFeed';

type ReportPageProps = {
  isShown: boolean;
  isLoading: boolean;
  onBack: () => void;
  onPress: (note: string, reason: string) => void;
};

/** The report form over the whole screen. Each opening starts with an empty one. */
export function ReportPage({ isShown, onBack, ...form }: ReportPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Window
      isShown={isShown}
      comesBy="slide"
      aria-label={Strings.homeplateStrings.reportPost}
      onRequestClose={onBack}
    >
      <View style={[styles.page, { paddingBottom: bottom }]}>
        <View style={[CommonStyles.headerStyle, styles.header, { paddingTop: top + 10 }]}>
          <BackIcon onPress={onBack} />
          <Text role="heading" style={CommonStyles.headingText}>
            {Strings.homeplateStrings.reportPost}
          </Text>
        </View>
        <ReportFeed {...form} />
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
