/** What a browser's camera takes is lost with the page. */
export const cameraFileSince = (_time: number) => undefined;
