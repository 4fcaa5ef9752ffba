import './src/platform/lazyStyles';
import './src/platform/gestures';

import { registerRootComponent } from 'expo';
import { createElement } from 'react';

import { App } from './src/navigation/App';

/** The system starts the app without a screen for a push message that comes in the background. */
const HeadlessCheck = ({ isHeadless }: { isHeadless?: boolean }) =>
  isHeadless ? null : createElement(App);

registerRootComponent(HeadlessCheck);
