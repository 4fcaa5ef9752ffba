import { ListPostActivityUsers } from './ListPostActivityUsers';
import { Teammates } from './Teammates';

export const peoplePages = {
  ListPostActivityUsers,
  Teammates,
};
