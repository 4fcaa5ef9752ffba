type Listener = (key: string, text: string | null, before: string | null) => void;

/** The windows of a browser share one store. Tells which text another one has changed. */
export const onOtherWindows = (listener: Listener) =>
  addEventListener('storage', ({ key, newValue, oldValue }) => {
    if (key) listener(key, newValue, oldValue);
  });

export const startAnew = () => location.reload();
