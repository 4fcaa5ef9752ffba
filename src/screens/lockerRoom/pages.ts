import { Gallery } from './Gallery';
import { LockerRoom } from './LockerRoom';
import { ProfileEdit } from './ProfileEdit';
import { ZonesLockerRoom } from './ZonesLockerRoom';

export const lockerRoomPages = {
  Gallery,
  LockerRoom,
  lockerRoom: LockerRoom,
  ProfileEdit,
  ZonesLockerRoom,
};
