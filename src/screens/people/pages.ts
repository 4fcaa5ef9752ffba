import { ListPostActivityUsers } from './ListPostActivityUsers';
import { NewTeammate } from './NewTeammate';
import { Teammates } from './Teammates';

export const peoplePages = {
  ListPostActivityUsers,
  NewTeammate,
  Teammates,
};
