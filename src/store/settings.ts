import * as rest from '../api/account';
import { blockedUsers, unblockUser } from '../api/people';
import { envelope, mustAccept, payload, request, watchRequests } from './request';

export const settingsActions = {
  getPrivacySettings: request('LIST_PRIVACY_SETTINGS', rest.getPrivacySettings, { gives: payload }),
  updatePrivacySettings: request(
    'SAVE_PRIVACY_SETTINGS',
    mustAccept(rest.saveUserPrivacySettingsApi),
    { gives: envelope },
  ),
  changePassword: request('CHANGE_PASSWORD', mustAccept(rest.changePassword), { gives: payload }),
  getNotificationStatus: request('NOTIFICATION_STATUS', rest.getNotificationStatusApi, {
    gives: payload,
  }),
  blockNotification: request('BLOCK_NOTIFICATION', mustAccept(rest.blockNotification)),
  getBlockedUsers: request('BLOCKED_USERS', blockedUsers, { gives: payload }),
  unblockUsers: request('UNBLOCK_USER', mustAccept(unblockUser), {
    gives: payload,
    together: true,
  }),
};
export const watchSettingsSaga = watchRequests(settingsActions);
