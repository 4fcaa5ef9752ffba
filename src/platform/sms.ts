import { sendSMSAsync } from 'expo-sms';

/** Opens the phone's own page for a message. Whether it is sent is the person's affair. */
export const writeSms = (number: string, text: string): Promise<unknown> =>
  sendSMSAsync(number, text);
