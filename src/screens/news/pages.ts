import { BreakingNews } from './BreakingNews';

export const newsPages = {
  BreakingNews,
};
