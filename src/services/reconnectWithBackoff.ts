/** In milliseconds. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

/**
 * The socket library restores a lost connection, but not one that the server has closed. Here the
 * server is called again after a pause, a longer one each time.
 */
export function reconnectWithBackoff(socket: SocketIOClient.Socket) {
  let pause = FIRST_PAUSE;
  let connectedAt = 0;
  let timer: ReturnType<typeof setTimeout>;
  socket.on('connect', () => (connectedAt = Date.now()));
  socket.on('disconnect', (reason: string) => {
    if (reason !== 'io server disconnect') return;
    if (Date.now() - connectedAt > LONGEST_PAUSE) pause = FIRST_PAUSE;
    // Jitter.
    timer = setTimeout(() => socket.connect(), pause * (0.5 + Math.random()));
    pause = Math.min(2 * pause, LONGEST_PAUSE);
  });
  // Nor does a closed connection come back. During a pause the library tells nobody that it was closed.
  const { close } = socket;
  socket.close = socket.disconnect = () => {
    clearTimeout(timer);
    return close.call(socket);
  };
}
