import type { Shared } from '../platform/share';
import { shareAppLink } from '../theme/constants';
import { Images } from '../theme/images';
import { Strings } from '../theme/strings';

/** What a friend is sent who isn't here yet. */
export const invitationFrom = (name: string): Shared => ({
  subject: Strings.inviteMailSubject,
  picture: Images.share.image1,
  message: `${Strings.inviteText} ${name} ${Strings.appDescription}\n${shareAppLink}\n\n${Strings.bestRegards}\n${name}`,
});
