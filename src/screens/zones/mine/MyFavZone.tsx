import { Strings } from '../../../theme/strings';
import { MyZones } from './MyZones';

/** The viewer's favourites among the fan zones. */
export const MyFavZone = () => (
  <MyZones which="favourite" title={Strings.fanzone.myFavouriteZones} />
);
