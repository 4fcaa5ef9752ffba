/** A browser's camera loses its photo with the page. */
export const cameraFileSince = (_time: number) => undefined;
