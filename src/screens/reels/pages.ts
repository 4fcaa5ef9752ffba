import { ReelView } from './ReelView';
import { VarnoTvScreen } from './VarnoTvScreen';

export const reelsPages = {
  ReelView,
  VarnoTv: VarnoTvScreen,
};
