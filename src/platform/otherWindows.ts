/** On a phone the app has one window. */
export const startAnewOnChange = (_keys: string[]) => {};
