import branch from 'react-native-branch';

export type LinkParams = Record<string, unknown>;

/** Reports every link that opens the app, with its parameters. Gives the end of the subscription. */
export const onLink = (listener: (params: LinkParams) => void): (() => void) =>
  branch.subscribe(({ params, uri }) => {
    // Without an answer of the service there is still the link itself.
    const link = uri ? { '+non_branch_link': uri } : undefined;
    if (params ?? link) listener({ ...link, ...params });
  });
