import { SESSION_ENDED } from '../services/failures';

/**
 * A step may fail though all is as it should be: only its answer got lost, or somebody was quicker. Then it
 * counts as done, without an answer.
 */
export const unlessDone = <Answer>(step: Promise<Answer>, isDone: () => Promise<boolean>) =>
  step.catch(async (failure: unknown) => {
    // Whoever has signed in meanwhile has nothing to do with it.
    if (failure === SESSION_ENDED || !(await isDone())) throw failure;
  });
