/**
 * The windows of an iPhone. It opens one above another, never two side by side, and none while one
 * still fades away. A window that has to go before the one above it has gone stays, unseen, and
 * takes every touch. None of this shows in the app's script, so it is noted as lost.
 */
const { lost } = require('./notes');
const { around, find, tell, textOf } = require('./screen');

/** How long a window takes to fade away, in milliseconds. */
const FADE = 400;

/** Those that were ever open, by the tag of their node. */
const windows = new Map();

const isWindow = ({ name }) => name === 'RCTModalHostView';
const isMeantToShow = (node) => node !== undefined && node.props.visible !== false;
const fades = ({ props }) => (props.animationType ?? 'none') !== 'none';
const isOpen = (window) => window?.goneAt === Infinity;
/** Whether a window stands on this one, or still fades away there; 0 is the app itself. */
const isCovered = (tag) =>
  [...windows.values()].some(({ below, goneAt }) => below === tag && goneAt > Date.now());

function open(node) {
  const below = [...around(node)].find(isWindow)?.tag ?? 0;
  const text = textOf(node).slice(0, 40);
  if (isCovered(below)) lost.push(`"${text}" does not open: the window before it has not gone`);
  if (!node.props.supportedOrientations?.includes('landscape')) {
    lost.push(`"${text}" ends the app if a video has turned the screen`);
  }
  windows.set(node.tag, { below, text, fades: fades(node), goneAt: Infinity });
}

function close(tag, window, node) {
  if (isCovered(tag)) {
    lost.push(`"${window.text}" takes every touch: it had to go before the window above it`);
  }
  const wait = window.fades ? FADE : 0;
  window.goneAt = Date.now() + wait;
  if (node) setTimeout(() => tell(node, 'topDismiss', {}), wait);
}

/** The phone's own picker stands on the window in front. What was picked comes as it begins to go. */
function closePicker() {
  const [front = 0] = [...windows].find(([tag, one]) => isOpen(one) && !isCovered(tag)) ?? [];
  windows.set('picker', { below: front, goneAt: Date.now() + FADE });
}

function arrangeWindows() {
  const drawn = new Map(find(isWindow).map((node) => [node.tag, node]));
  windows.forEach((window, tag) => {
    const node = drawn.get(tag);
    // One that is taken out of the tree goes in the way that it was last told.
    if (node) window.fades = fades(node);
    if (isOpen(window) && !isMeantToShow(node)) close(tag, window, node);
  });
  drawn.forEach((node, tag) => {
    if (isMeantToShow(node) && !isOpen(windows.get(tag))) open(node);
  });
}

module.exports = { arrangeWindows, closePicker };
