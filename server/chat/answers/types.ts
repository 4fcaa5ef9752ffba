import type { ChatCalls } from '../../../src/config/chatEndpoints';

/** What the service answers to some of the app's calls, or to all. `viewer` is who asks. */
export type Answers<Name extends keyof ChatCalls = keyof ChatCalls> = {
  [Call in Name]: (
    sent: NonNullable<Parameters<ChatCalls[Call]>[0]>,
    viewer: string,
  ) => ReturnType<ChatCalls[Call]>;
};
