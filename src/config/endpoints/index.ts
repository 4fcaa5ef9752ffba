import { account } from './account';
import { chat } from './chat';
import { news } from './news';
import { notifications } from './notifications';
import { people } from './people';
import { posts } from './posts';
import { sports } from './sports';
import { web } from './web';
import { zones } from './zones';

export { WSS_URL, appStoreItunesURL, baseURL, widgetBaseURL } from './address';
export { FANCHAT_API_KEY, FANCHAT_APP_ID, chatAddress, chatEvents } from './chat';

/** Every address of the backend and its pages, with what is sent and what comes back under `data`. */
export const apiEndpoints = {
  ...account,
  ...people,
  ...sports,
  ...posts,
  ...zones,
  ...news,
  ...notifications,
  ...chat,
  ...web,
};
