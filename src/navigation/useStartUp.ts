import { useEffect } from 'react';

import { onReturnToApp } from '../platform/appState';
import { lockScreen } from '../platform/screen';
import { initFanChat } from '../services/chatService';
import { startPush } from '../services/push';
import { checkAppVersion } from './checkAppVersion';

/** What the app does once at its start, while the first screen comes up. */
export function useStartUp() {
  useEffect(() => {
    initFanChat();
    lockScreen('PORTRAIT');
    return startPush();
  }, []);

  useEffect(() => {
    checkAppVersion();
    return onReturnToApp(checkAppVersion);
  }, []);
}
