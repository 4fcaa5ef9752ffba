import { Gallery } from './Gallery';
import { LockerRoom } from './LockerRoom';
import { ZonesLockerRoom } from './ZonesLockerRoom';

export const lockerRoomPages = {
  Gallery,
  LockerRoom,
  lockerRoom: LockerRoom,
  ZonesLockerRoom,
};
