import { SHARE_APP_LINK } from '../config/settings';
import type { Shared } from '../platform/share';
import { Images } from '../theme/images';
import { Strings } from '../theme/strings';

/** An invitation for a friend. */
export const invitationText = (name: string) =>
  `${Strings.inviteText} ${name} ${Strings.appDescription}\n${SHARE_APP_LINK}\n\n${Strings.bestRegards}\n${name}`;

/** The same for the share sheet, with a picture. */
export const invitationFrom = async (name: string): Promise<Shared> => ({
  subject: Strings.inviteMailSubject,
  picture: await Images.share.image1().catch(() => undefined),
  message: invitationText(name),
});
