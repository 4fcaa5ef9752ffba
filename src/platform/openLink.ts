import { Linking } from 'react-native';

import { log } from './log';

export const isWebAddress = (address: string) => /^https?:\/\/[^\s/]+\S*$/i.test(address);

const mailTo = (address: string) => {
  const name = address.replace(/^mailto:/i, '');
  return /^[^\s@?&]+@[^\s@?&]+$/.test(name) ? `mailto:${name}` : undefined;
};

/**
 * Opens an address that comes from outside, in the app that owns it. Only web addresses: others could
 * start a call or another app. A text that a person wrote may name an e-mail address, too.
 */
export function openLink(address: string, { orMail = false } = {}) {
  const wanted = isWebAddress(address) ? address : orMail && mailTo(address);
  if (wanted) Linking.openURL(wanted).catch((failure) => log('A link did not open:', failure));
}
