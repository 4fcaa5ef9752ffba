import type { ImageRequireSource } from 'react-native';

import type { IconName } from '../../components/SvgImage';
import { colors } from '../../theme/colors';
import { Images } from '../../theme/images';
import { Strings } from '../../theme/strings';
import type { AlbumType } from '../../types/requests';

/** What all people's albums of a kind have in common. */
export type AlbumKind = {
  type: AlbumType;
  title: string;
  emptyTitle: string;
  emptyDesc: string;
  tint: string;
  picture: ImageRequireSource;
  icon: IconName;
};

/** The albums of every trophy room, in their order. */
export const albumKinds: AlbumKind[] = [
  {
    type: '1',
    title: 'My Hall of Fame',
    emptyTitle: Strings.halloffameEmptyTitle,
    emptyDesc: Strings.halloffameEmptyDesc,
    tint: colors.favTeamBG,
    picture: Images.main.favTeams,
    icon: 'hallofFrame',
  },
  {
    type: '2',
    title: 'My Family',
    emptyTitle: Strings.familyEmptyTitle,
    emptyDesc: Strings.familyEmptyDesc,
    tint: colors.lightBlue,
    picture: Images.main.favPlayers,
    icon: 'family',
  },
  {
    type: '3',
    title: 'My GOATs',
    emptyTitle: Strings.goatsEmptyTitle,
    emptyDesc: Strings.goatsEmptyDesc,
    tint: colors.goatColor,
    picture: Images.main.momentsBg,
    icon: 'goats',
  },
  {
    type: '4',
    title: 'Special Moments',
    emptyTitle: Strings.specialEmptyTitle,
    emptyDesc: Strings.specialEmptyDesc,
    tint: colors.momentsColor,
    picture: Images.main.goatBg,
    icon: 'moments',
  },
];

export const kindOf = (type: AlbumType) =>
  albumKinds.find((kind) => kind.type === type) ?? albumKinds[0];
