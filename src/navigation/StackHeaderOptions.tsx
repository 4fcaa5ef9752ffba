import type {
  BottomTabHeaderProps,
  BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { Header, getHeaderTitle } from '@react-navigation/elements';
import type {
  NativeStackHeaderProps,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackToHomeComponent } from '../components/HeaderChrome';
import { Text } from '../components/Text';
import { Box } from '../platform/box';
import { colors } from '../theme/colors';
import { SCORE_TICKER_TOP_MARGIN } from '../theme/constants';
import { font, fontSize } from '../theme/fonts';

/**
 * One header on every platform: the phones' own ones centre their titles and know no shadow.
 * A page that sets no left button gets the plain back arrow when a page lies below it.
 */
function StackHeader({ options, route, back }: NativeStackHeaderProps) {
  const { headerStyle, headerTitleStyle, headerTitle, headerRight } = options;
  const headerLeft = options.headerLeft ?? (back && (() => <BackToHomeComponent />));
  const { top } = useSafeAreaInsets();
  const title = getHeaderTitle(options, route.name);
  return (
    <Header
      title={title}
      headerTitle={headerTitle}
      headerTitleAlign="left"
      headerTitleAllowFontScaling={false}
      headerTitleStyle={headerTitleStyle}
      // The library reckons with a single icon at the right. A long title makes room for all of them.
      headerTitleContainerStyle={[
        { flexShrink: 1, marginEnd: 10 },
        headerLeft && { marginStart: 12 },
      ]}
      headerRightContainerStyle={{ flexBasis: 'auto' }}
      headerTransparent={options.headerTransparent}
      // The score ticker begins where the header ends.
      headerStyle={[{ height: top + SCORE_TICKER_TOP_MARGIN }, headerStyle]}
      headerShadowVisible={false}
      headerLeft={headerLeft && (() => headerLeft({ canGoBack: Boolean(back), href: back?.href }))}
      headerRight={headerRight && (() => headerRight({ canGoBack: Boolean(back) }))}
    />
  );
}

/**
 * The same for the tabs, which have no way back. The library's header would be a tenth of all that the
 * start draws.
 */
function TabHeader({ options, route }: BottomTabHeaderProps) {
  const { top, left, right } = useSafeAreaInsets();
  const place = { height: top + SCORE_TICKER_TOP_MARGIN, paddingTop: top };
  const sides = { paddingLeft: left, paddingRight: right };
  return (
    <Box style={[styles.bar, place, sides, options.headerStyle as StyleProp<ViewStyle>]}>
      {options.headerLeft?.({})}
      <Text
        role="heading"
        aria-level={1}
        numberOfLines={1}
        style={[styles.title, look.headerTitleStyle]}
      >
        {getHeaderTitle(options, route.name)}
      </Text>
      {options.headerRight?.({ canGoBack: false })}
    </Box>
  );
}

const look = {
  headerStyle: { backgroundColor: colors.white },
  headerTitleStyle: { color: colors.black, fontSize: fontSize.large, fontFamily: font.semiBold },
};

/** How the pages of every stack look unless they say otherwise. */
export const StackHeaderOptions: NativeStackNavigationOptions = {
  ...look,
  header: (props) => <StackHeader {...props} />,
  contentStyle: { backgroundColor: colors.white },
};

export const TabHeaderOptions: BottomTabNavigationOptions = {
  ...look,
  header: (props) => <TabHeader {...props} />,
  sceneStyle: { backgroundColor: colors.white },
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginLeft: 12, marginRight: 10 },
});
