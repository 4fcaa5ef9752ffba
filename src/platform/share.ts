import Share from 'react-native-share';

export type Shared = {
  message: string;
  /** For mail. */
  subject?: string;
  /** A picture as a data address. */
  picture?: string;
};

/** Where the text has gone: what becomes of it in the phone's own sheet is the person's affair. */
export type Outcome = 'sheet' | 'clipboard';

export const share = ({ message, subject, picture }: Shared): Promise<Outcome> =>
  Share.open({ message, subject, url: picture, failOnCancel: false }).then(() => 'sheet');
