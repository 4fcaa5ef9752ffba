import Share from 'react-native-share';

import { log } from './log';

export type Shared = {
  message: string;
  /** For mail. */
  subject?: string;
  /** A picture as a data address. */
  picture?: string;
};

/** Opens the phone's own sheet for sharing. What becomes of it is the person's affair. */
export function share({ message, subject, picture }: Shared): Promise<void> {
  return Share.open({ message, subject, url: picture, failOnCancel: false }).then(
    () => {},
    (failure) => log('Nothing was shared:', failure),
  );
}
