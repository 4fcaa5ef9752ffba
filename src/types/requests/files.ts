export type UploadPlace = {
  /** The file's address for good. */
  url: string;
  /** The query with which the file may be sent there. */
  sasToken: string;
};

/** A file as a form takes it: the browser's own, or a phone's by its address. */
export type FilePart = Blob | { uri: string; name: string; type: string };
