import { compareVersions } from 'compare-versions';

import { installedVersion, lookUpStore } from '../platform/appVersion';
import { log } from '../platform/log';
import { openLink } from '../platform/openLink';
import { showSystemAlert } from '../platform/systemAlert';
import { Strings } from '../theme/strings';

/** Asks for the update when the store has a newer version. */
export async function checkAppVersion() {
  try {
    const published = await lookUpStore();
    if (!published || compareVersions(published.version, installedVersion) <= 0) return;
    showSystemAlert(Strings.updateRequired, Strings.newVersionAvailable, 'Update Now', () =>
      openLink(published.page),
    );
  } catch (failure) {
    log('Error checking app version:', failure);
  }
}
