/** A browser has no photos of its own. */
export async function saveToPhotoLibrary(_uri: string) {}
