import type { DrawerScreenProps } from '@react-navigation/drawer';
import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { BackToHomeComponent } from '../components/HeaderChrome';
import { WebPage } from '../components/WebPage';
import { Strings } from '../theme/strings';
import { CommonStyles } from '../theme/styles';
import type { DrawerPages } from '../types/routes';
import { pageLayout } from './pageLayout';
import { StackHeaderOptions } from './StackHeaderOptions';

const Stack = createNativeStackNavigator<{ WebViewScreen: undefined }>();

/** The drawer's page for the terms and the privacy policy, whichever was opened last. */
export function WebViewStack({ route }: DrawerScreenProps<DrawerPages, 'WebView'>) {
  const { title = '', url = '' } = route.params?.screenParam ?? {};
  return (
    <Stack.Navigator screenLayout={pageLayout} screenOptions={{ ...StackHeaderOptions }}>
      <Stack.Screen
        name="WebViewScreen"
        options={{
          title,
          // A press on the former page's button must not count as the first of a double tap.
          headerLeft: () => <BackToHomeComponent key={title} />,
          headerStyle: CommonStyles.headerStyle,
        }}
      >
        {() => <WebContainer title={title} url={url} />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}

function WebContainer({ title, url }: { title: string; url: string }) {
  const isFocused = useIsFocused();
  const isKnown = title === Strings.termsOfService || title === Strings.privacyPolicy;
  return isFocused && isKnown ? <WebPage key={url} url={url} title={title} /> : null;
}
