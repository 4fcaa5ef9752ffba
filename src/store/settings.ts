import * as rest from '../api/account';
import { blockedUsers, unblockUser } from '../api/people';
import { envelope, mustAccept, mustBeGone, payload, request, watchRequests } from './request';

export const settingsActions = {
  getPrivacySettings: request('LIST_PRIVACY_SETTINGS', rest.getPrivacySettings, {
    mapResult: payload,
  }),
  updatePrivacySettings: request(
    'SAVE_PRIVACY_SETTINGS',
    mustAccept(rest.saveUserPrivacySettingsApi),
    { mapResult: envelope },
  ),
  changePassword: request('CHANGE_PASSWORD', mustAccept(rest.changePassword), {
    mapResult: payload,
  }),
  getNotificationStatus: request('NOTIFICATION_STATUS', rest.getNotificationStatusApi, {
    mapResult: payload,
  }),
  blockNotification: request('BLOCK_NOTIFICATION', mustAccept(rest.blockNotification)),
  getBlockedUsers: request('BLOCKED_USERS', blockedUsers, { mapResult: payload }),
  unblockUsers: request('UNBLOCK_USER', mustBeGone(unblockUser), {
    mapResult: payload,
    concurrent: true,
  }),
};
export const watchSettingsSaga = watchRequests(settingsActions);
