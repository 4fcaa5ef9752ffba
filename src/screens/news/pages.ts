/*
 * Gathers the news pages under their route names; `SharePageNews` goes by `BreakingNewsShare`.
 */
import { BreakingNews } from './BreakingNews';
import { FullScreenNews } from './FullScreenNews';
import { SharePageNews } from './SharePageNews';
import { TeamNews } from './TeamNews';

export const newsPages = {
  BreakingNews,
  BreakingNewsShare: SharePageNews,
  FullScreenNews,
  TeamNews,
};
