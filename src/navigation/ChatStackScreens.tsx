import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { FanChatContextProvider } from '../chat/FanChatContext';
import { ChatListWithMessages } from '../chat/lists/ChatListWithMessages';
import { chatPages } from '../chat/pages';
import { BackToHomeComponent } from '../components/HeaderChrome';
import { CommonStyles } from '../theme/styles';
import type { MainPages } from '../types/routes';
import { pageProps } from './MainStack';
import { pageLayout } from './pageLayout';
import { StackHeaderOptions } from './StackHeaderOptions';

type Pages = { Home: undefined } & Pick<MainPages, keyof typeof chatPages>;

const Stack = createNativeStackNavigator<Pages>();

/** The chat with all its pages. The main stack has them, too, for whoever comes from elsewhere. */
export const ChatStackScreens = () => (
  <FanChatContextProvider>
    <Stack.Navigator screenLayout={pageLayout} screenOptions={{ ...StackHeaderOptions }}>
      <Stack.Screen
        name="Home"
        component={ChatListWithMessages}
        options={{
          title: 'My Chats',
          headerStyle: CommonStyles.headerStyle,
          headerLeft: () => <BackToHomeComponent />,
        }}
      />
      {(Object.keys(chatPages) as (keyof typeof chatPages)[]).map((name) => (
        <Stack.Screen
          key={name}
          {...pageProps(name)}
          component={chatPages[name] as ComponentType<any>}
        />
      ))}
    </Stack.Navigator>
  </FanChatContextProvider>
);
