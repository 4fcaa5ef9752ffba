/*
 * Gathers the screens of the fan zones in one record, each under its page name.
 */
import { AddFavZones } from './mine/AddFavZones';
import { CreateFanZone } from './form/CreateFanZone';
import { Fanzone } from './Fanzone';
import { FanzoneDetails } from './page/FanzoneDetails';
import { FanzoneFacts } from './page/FanzoneFacts';
import { FanzoneFollowersList } from './page/FanzoneFollowersList';
import { FanzoneGallery } from './page/FanzoneGallery';
import { InviteTeammateList } from './page/InviteTeammateList';
import { MyFavZone } from './mine/MyFavZone';

/**
 * The keys CreateFanzone and FanzonePhotos differ from the names of their components, so renaming
 * a component must leave its key as it is.
 */
export const zonesPages = {
  AddFavZones,
  CreateFanzone: CreateFanZone,
  Fanzone,
  FanzoneDetails,
  FanzoneFacts,
  FanzoneFollowersList,
  FanzonePhotos: FanzoneGallery,
  InviteTeammateList,
  MyFavZone,
};
