type Listener = (key: string, text: string | null, before: string | null) => void;

/** On a phone the app has one window. */
export const onOtherWindows = (_listener: Listener) => {};
export const startAnew = () => {};
export const inTurnOfWindows = <Answer>(_about: string, send: () => Promise<Answer>) => send();
