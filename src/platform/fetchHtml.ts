import { fetch } from 'expo/fetch';

import { markupAt } from './markupAt';

/** The markup of the page to which somebody links. */
export const fetchHtml = (address: string) => markupAt(address, fetch);
