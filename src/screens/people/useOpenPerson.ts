import { pushPage } from '../../services/navigation';
import { useIsOfficial } from '../../store/hooks';

const openPerson = (user?: string, hasBell = false) =>
  user && pushPage('LockerRoom', { user, enableBack: !hasBell });

/**
 * Opens somebody's page. An official account's app has none: there is no way, and names and mentions
 * look like any other text.
 */
export const useOpenPerson = () => (useIsOfficial() ? undefined : openPerson);
