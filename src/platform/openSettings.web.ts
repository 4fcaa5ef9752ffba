/** No browser lets a page open its settings. */
export const openSettings = () => {};
