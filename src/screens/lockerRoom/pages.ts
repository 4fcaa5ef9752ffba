import { LockerRoom } from './LockerRoom';

export const lockerRoomPages = {
  LockerRoom,
  lockerRoom: LockerRoom,
};
