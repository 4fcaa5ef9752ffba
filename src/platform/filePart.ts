import type { FilePart } from '../types/requests';

/** A file of the phone as a form takes it. */
export const filePart = async (uri: string, name: string, type: string): Promise<FilePart> => ({
  uri,
  name,
  type,
});
