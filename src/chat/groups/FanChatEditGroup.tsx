import { deleteAzureImage } from '../../api/uploads';
import { chat } from '../../services/chatService';
import { showSnackbar } from '../../services/snackbar';
import { ODD_SIGNS } from '../../theme/constants';
import type { ScreenProps } from '../../types/screens';
import { groupEvents, tellMembers } from '../groupEvents';
import { GroupForm, type GroupLook } from './GroupForm';

/** Gives a group another name or picture. */
export function FanChatEditGroup({ route, navigation }: ScreenProps<'EditGroup'>) {
  const { guid, type, icon: oldIcon } = route.params.item;

  const update = async ({ name, icon }: GroupLook, before: GroupLook) => {
    // What nobody has touched here may have changed on another phone meanwhile.
    const changes = { ...(name !== before.name && { name }), ...(icon && { icon }) };
    // It stays as open or closed as it was, also where that isn't known here.
    await chat.updateGroup({ guid, type, ...changes });
    groupEvents.emit({ event: 'groupUpdated', group: { guid, ...changes } });
    showSnackbar('Group updated successfully.');
    // Nobody waits for these. A picture that stays behind harms nobody.
    tellMembers(guid).catch(() => {});
    if (icon && oldIcon) deleteAzureImage({ imageUrl: oldIcon }).catch(() => {});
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
