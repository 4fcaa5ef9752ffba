/*
 * Gathers the page for writing in a map by name.
 */
import { AddPost } from './AddPost';

export const writePages = {
  AddPost,
};
