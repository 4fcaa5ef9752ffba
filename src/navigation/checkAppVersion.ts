import { compareVersions } from 'compare-versions';

import { installedVersion, lookUpStore } from '../platform/appVersion';
import { log } from '../platform/log';
import { openLink } from '../platform/openLink';
import { showSystemAlert } from '../platform/systemAlert';
import { Strings } from '../theme/strings';

/** The alert stays while the person is in another app. Back here, one is enough. */
let isAsked = false;

/** Asks for the update when the store has a newer version. */
export async function checkAppVersion() {
  try {
    const published = await lookUpStore();
    const isNewer = published && compareVersions(published.version, installedVersion) > 0;
    if (!isNewer || isAsked) return;
    isAsked = true;
    showSystemAlert(Strings.updateRequired, Strings.newVersionAvailable, 'Update Now', () => {
      isAsked = false;
      openLink(published.page);
    });
  } catch (failure) {
    log('Error checking app version:', failure);
  }
}
