/** A browser has no photos of its own. */
export async function keepInLibrary(_uri: string) {}
