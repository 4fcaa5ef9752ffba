/**
 * What lies below the app's script on a phone, as thin as can be. It runs in the same world as the
 * script, so that both mean the same by "array" or "error". What it offers is typed in `../phone.ts`.
 */
/* global os */
const { calls, lost } = require('./notes');
const { around, find, onDraw, tell, textOf } = require('./screen');
const { callScript, openLink } = require('./modules');
const sendEvent = require('./expoModules');

if (os === 'ios') onDraw(require('./windows').arrangeWindows);

const nameOf = (node) =>
  node.props.accessibilityLabel ?? (node.name === 'RCTText' ? textOf(node) : undefined);
/** It may still lie below something else. */
function isShown(node) {
  for (const { props } of around(node)) {
    if (props.visible === false || props.display === 'none') return false;
  }
  return true;
}

/** Only buttons of one name lie in one place, on one page after the other. */
const names = [];
const placeOf = (name) => (names.includes(name) ? names.indexOf(name) : names.push(name) - 1);

/** How long a finger rests, in milliseconds. */
const TOUCH = 150;

async function press(node) {
  const pageY = 100 * placeOf(nameOf(node));
  const touch = { target: node.tag, identifier: 0, pageX: 5, pageY, timestamp: Date.now() };
  const event = (touches) => ({
    ...touch,
    touches,
    targetTouches: touches,
    changedTouches: [touch],
  });
  tell(node, 'topTouchStart', event([touch]));
  await new Promise((lifted) => setTimeout(lifted, TOUCH));
  tell(node, 'topTouchEnd', event([]));
}

let window = 1;

module.exports = {
  calls,
  lost,
  start: () =>
    callScript('AppRegistry', 'runApplication', 'main', { rootTag: window, fabric: true }),
  /** The app runs on. Its next start brings a new window. */
  closeWindow() {
    globalThis.RN$stopSurface(window);
    window += 10;
  },
  sendEvent,
  openLink,
  /** Another app comes to the front, or a call, or this app again. */
  switchTo: (app_state) =>
    callScript('RCTDeviceEventEmitter', 'emit', 'appStateDidChange', { app_state }),
  /** It ends the processes behind them to save memory. */
  endWebPages: () =>
    find(({ name }) => name === 'RNCWebView').forEach((page) =>
      tell(page, os === 'ios' ? 'topContentProcessDidTerminate' : 'topRenderProcessGone', {}),
    ),
  /** The back button of an Android phone. */
  goBack: () => callScript('RCTDeviceEventEmitter', 'emit', 'hardwareBackPress'),
  find: (label) => find((node) => nameOf(node) === label).filter(isShown),
  press,
  type: (field, text) => tell(field, 'topChange', { target: field.tag, text, eventCount: 1 }),
};
