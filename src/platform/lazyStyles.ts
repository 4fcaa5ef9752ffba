// A phone's styles are plain objects: there is nothing to put off.
export {};
