import { Gallery } from './Gallery';
import { LockerRoom } from './LockerRoom';

export const lockerRoomPages = {
  Gallery,
  LockerRoom,
  lockerRoom: LockerRoom,
};
