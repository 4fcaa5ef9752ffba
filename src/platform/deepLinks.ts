import branch from 'react-native-branch';

type LinkParams = Record<string, unknown>;

/** Reports every link that opens the app, with its parameters. Gives the end of the subscription. */
export const onLink = (listener: (params: LinkParams) => void): (() => void) =>
  branch.subscribe(({ params }) => params && listener(params));
