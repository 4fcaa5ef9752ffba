import { deleteAzureImage } from '../../api/uploads';
import { chat } from '../../services/chatService';
import { showSnackbar } from '../../services/snackbar';
import { ODD_SIGNS } from '../../theme/constants';
import type { ScreenProps } from '../../types/screens';
import { groupEvents, tellMembers } from '../groupEvents';
import { GroupForm } from './GroupForm';

/** Gives a group another name or picture. */
export function FanChatEditGroup({ route, navigation }: ScreenProps<'EditGroup'>) {
  const { guid, type, icon: oldIcon } = route.params.item;

  const update = async (facts: { name: string; icon?: string }) => {
    // It stays as open or closed as it was, also where that isn't known here.
    const group = await chat.updateGroup({ guid, type, ...facts });
    groupEvents.emit({ event: 'groupUpdated', group });
    showSnackbar('Group updated successfully.');
    // Nobody waits for these. A picture that stays behind harms nobody.
    tellMembers(guid).catch(() => {});
    if (facts.icon && oldIcon) deleteAzureImage({ imageUrl: oldIcon }).catch(() => {});
    return () => navigation.pop(2);
  };

  return (
    <GroupForm
      title="Edit Group"
      group={route.params.item}
      unwanted={ODD_SIGNS}
      button="Update"
      send={update}
    />
  );
}
