/** A short film that needs no file: throw after throw under the lights of a hall. */
export function freeThrow() {
  const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 360 });
  const pen = canvas.getContext('2d');

  // The angle 7 is more than a full turn of about 6.28, so the arc closes into a whole disc.
  const disc = (x, y, radius, fill) => {
    pen.fillStyle = fill;
    pen.beginPath();
    pen.arc(x, y, radius, 0, 7);
    pen.fill();
  };
  const line = (colour, width, ...points) => {
    pen.strokeStyle = colour;
    pen.lineWidth = width;
    pen.beginPath();
    // On an empty path the first lineTo only sets the starting point.
    points.forEach(([x, y]) => pen.lineTo(x, y));
    pen.stroke();
  };
  // Up to 1 the ball flies in an arc to the ring at (490, 130); halfway it is at (290, 105). Then
  // it drops ever faster: at 1.7 its y is about 444, below the picture, so the next throw starts
  // unseen.
  const ballAt = (way) =>
    way < 1
      ? [90 + 400 * way, 290 - 160 * way - 420 * way * (1 - way)]
      : [490, 130 + 160 * (way - 1) ** 2 * 4];

  const draw = (time) => {
    const night = pen.createLinearGradient(0, 0, 640, 360);
    night.addColorStop(0, '#0a1836');
    night.addColorStop(1, '#5a0d1c');
    pen.fillStyle = night;
    pen.fillRect(0, 0, 640, 360);
    for (const x of [80, 240, 400, 560]) disc(x, 26, 9, '#ffffffb0');
    pen.fillStyle = '#c9803f';
    pen.fillRect(0, 318, 640, 42);

    line('#fff', 6, [545, 60], [545, 150]);
    line('#8892a8', 8, [560, 318], [560, 110], [545, 110]);
    const way = (time / 1100) % 1.7;
    for (let past = 0.24; past > 0; past -= 0.06) {
      // Leaves out the parts of the trail from before the throw began.
      if (way > past) disc(...ballAt(way - past), 12, '#ffb82930');
    }
    disc(...ballAt(way), 15, '#f0812b');
    // Ring and net come after the ball, which thus falls behind them.
    line('#e30000', 6, [462, 130], [520, 130]);
    for (const x of [466, 478, 491, 504, 516])
      line('#ffffff90', 2, [x, 133], [491 + (x - 491) / 2, 172]);
  };
  draw(0);
  setInterval(() => draw(performance.now()), 50);
  return canvas.captureStream();
}
