type Listener = (key: string, text: string | null, before: string | null) => void;

/** The windows of a browser share one store. Tells which text another one has changed. */
export const onOtherWindows = (listener: Listener) =>
  addEventListener('storage', ({ key, newValue, oldValue }) => {
    if (key) listener(key, newValue, oldValue);
  });

export const startAnew = () => location.reload();

/**
 * A lock: of all windows one at a time sends about the same thing. There are none on a site without
 * encryption.
 */
export const inTurnOfWindows = async <Answer>(about: string, send: () => Promise<Answer>) =>
  navigator.locks ? await navigator.locks.request(about, send) : send();
