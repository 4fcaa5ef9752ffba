/** A browser's files have no address that could be kept. */
export const inPresentFolder = (text: string) => text;
