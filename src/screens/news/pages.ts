import { BreakingNews } from './BreakingNews';
import { TeamNews } from './TeamNews';

export const newsPages = {
  BreakingNews,
  TeamNews,
};
