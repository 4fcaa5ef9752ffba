import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { PlusButton } from '../../components/PlusButton';
import { openPage } from '../../services/navigation';
import { useIsSignedIn } from '../../store/hooks';
import type { Id } from '../../types/records';

/** Leads members to the composer, and asks guests to log in. */
export function NewPostButton({ zone_id }: { zone_id?: Id }) {
  const isSignedIn = useIsSignedIn();
  const compose = () => openPage('AddPost', { type: '', zone_id });
  return <PlusButton label="New post" onPress={isSignedIn ? compose : () => askToLogIn()} />;
}
