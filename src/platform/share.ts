import Share from 'react-native-share';

export type Shared = {
  message: string;
  /** For mail. */
  subject?: string;
  /** A picture as a data address. */
  picture?: string;
};

/** The way the text has taken. Nobody reports what the person did in the phone's own sheet. */
export type Outcome = 'sheet' | 'clipboard';

export const share = ({ message, subject, picture }: Shared): Promise<Outcome> =>
  Share.open({
    message,
    subject,
    url: picture,
    // Android writes the picture into a file, and hands out those of the app's own storage only.
    useInternalStorage: true,
    failOnCancel: false,
  }).then(() => 'sheet');
