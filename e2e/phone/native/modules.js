/**
 * The modules that React Native and its libraries find on the phone. One that isn't described here
 * answers every call with nothing.
 */
/* global os, ask, kept, startLink */
const { calls, lost } = require('./notes');

const isIPhone = os === 'ios';

// The script, too, can be called by name: this is how the phone sends it events.
const partsOfScript = {};
const callScript = (part, name, ...sent) => partsOfScript[part]()[name](...sent);
const emit = (event, payload) => callScript('RCTDeviceEventEmitter', 'emit', event, payload);

const screen = { width: 390, height: 844, scale: 3, fontScale: 1 };
const inPixels = { ...screen, densityDpi: 480 };
const constants = {
  PlatformConstants: { reactNativeVersion: { major: 0, minor: 86, patch: 3 }, osVersion: '18' },
  DeviceInfo: {
    Dimensions: isIPhone
      ? { window: screen, screen }
      : { windowPhysicalPixels: inPixels, screenPhysicalPixels: inPixels },
  },
  AppState: { initialAppState: 'active' },
  RNBranch: { INIT_SESSION_ERROR: 'link service failed' },
  SourceCode: { scriptURL: isIPhone ? 'file:///app/main.jsbundle' : 'assets://index.bundle' },
};

/** Nothing moves: an animation takes its time, and then it has ended. */
const running = new Map();
const animations = {
  startAnimatingNode(id, _node, { frames, iterations }, end) {
    const isEndless = iterations === -1;
    if (isEndless) return;
    running.set(id, end);
    const milliseconds = (frames?.length ?? 24) * 16;
    setTimeout(() => running.delete(id) && end({ finished: true }), milliseconds);
  },
  stopAnimation(id) {
    const end = running.get(id);
    running.delete(id);
    end?.({ finished: false });
  },
};

const { texts } = kept;
const storage = {
  getAllKeys: (answer) => answer(null, Object.keys(texts)),
  multiGet: (keys, answer) =>
    answer(
      null,
      keys.map((key) => [key, texts[key] ?? null]),
    ),
  multiSet(rows, answer) {
    Object.assign(texts, Object.fromEntries(rows));
    answer(null);
  },
  multiRemove(keys, answer) {
    keys.forEach((key) => delete texts[key]);
    answer(null);
  },
};

let lastRequest = 0;
async function send(id, method, url, headers, { string, formData }) {
  const { status, text } = await ask(method, url, headers, formData ?? string);
  emit('didReceiveNetworkResponse', [id, status, {}, url]);
  emit('didReceiveNetworkData', [id, text]);
  emit('didCompleteNetworkResponse', [id, null]);
}
const network = {
  sendRequest: isIPhone
    ? ({ method, url, headers, data }, answer) => {
        lastRequest += 1;
        answer(lastRequest);
        return send(lastRequest, method, url, headers, data);
      }
    : (method, url, id, headers, data) => send(id, method, url, Object.fromEntries(headers), data),
};

/** Whoever signs in with Facebook on an iPhone is Maya. */
const person = { name: 'Maya', email: 'maya@varno.test' };
const identityToken = {
  authenticationToken: ['{}', JSON.stringify(person), ''].map(btoa).join('.'),
  nonce: '',
  graphDomain: 'facebook',
};

/** Tells how the app was started. */
const starter = { getInitialURL: async () => startLink ?? null };

/** Somebody opens a link. The link service can't be reached, and names the first one. */
function openLink(url) {
  emit('url', { url });
  emit('link service failed', { uri: startLink, params: {}, error: 'no answer' });
}

/** Android hands out no file from where this library puts pictures, unless it is told otherwise. */
async function openShareSheet({ url, useInternalStorage }) {
  const isWritten = !isIPhone && url?.startsWith('data:');
  if (isWritten && !useInternalStorage) lost.push("The picture can't be shared");
  return { success: true };
}

const lastOfMay = Number(new Date(1990, 4, 31, 12));

const described = {
  IntentAndroid: starter,
  LinkingManager: starter,
  FBLoginManager: { logInWithPermissions: async () => ({ isCancelled: false }) },
  FBAuthenticationToken: { getAuthenticationToken: (answer) => answer(identityToken) },
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,
  NativeDOMCxx: { linkRootNode: () => ({ children: [], props: {} }) },
  NativeMicrotasksCxx: { queueMicrotask: (step) => void Promise.resolve().then(step) },
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false }),
  // Only an iPhone opens its address book here.
  PermissionsAndroid: { requestPermission: async () => 'denied' },
  RNCAsyncStorage: storage,
  RNShare: { open: openShareSheet },
  RNCDatePicker: { open: async () => ({ action: 'dateSetAction', timestamp: lastOfMay }) },
  Networking: network,
};

/** The app asks for these, too, and goes another way where they are missing, as on a real phone. */
const missing =
  /^(Expo(Go|Observe|Updates)|EXDevLauncher|NativePerformanceCxx|NativeUnimoduleProxy|PlatformLocalStorage)$|^RNC_/;
/** They are called with every drawing: too often for the notes. */
const busy = /Animated|FeatureFlags|Microtasks|NativeDOM/;

/** A function of a module that also notes its calls. */
const noted = (module, name, answer = async () => {}) =>
  busy.test(module)
    ? answer
    : (...sent) => {
        calls.push([`${module}.${name}`, ...sent]);
        return answer(...sent);
      };

const found = {};
function moduleNamed(module) {
  if (missing.test(module)) return null;
  const members = { ...constants[module], getConstants: () => constants[module] ?? {} };
  return (found[module] ??= new Proxy(members, {
    get(_target, name) {
      // Not a promise, and nothing that can be printed.
      if (name === 'then' || typeof name === 'symbol') return undefined;
      return (members[name] ??= noted(module, name, described[module]?.[name]));
    },
  }));
}

/** React's work comes in pieces: each says what is left. */
function scheduleWork(_priority, work) {
  const task = { work };
  const goOn = () => {
    task.work = task.work?.(false);
    if (typeof task.work === 'function') setTimeout(goOn);
  };
  setTimeout(goOn);
  return task;
}
const scheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_scheduleCallback: scheduleWork,
  unstable_cancelCallback: (task) => void (task.work = undefined),
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_now: Date.now,
};

/** Whatever is asked of it, it gives itself; called, it gives an empty record. */
const anything = new Proxy(function () {}, {
  get: (_target, name) => (name === Symbol.toPrimitive ? () => 0 : anything),
  apply: () => ({}),
});

const WARNING = 2;

Object.assign(globalThis, {
  window: globalThis,
  global: globalThis,
  nativeModuleProxy: new Proxy({}, { get: (_target, name) => moduleNamed(String(name)) }),
  __turboModuleProxy: moduleNamed,
  nativeRuntimeScheduler: scheduler,
  nativePerformanceNow: Date.now,
  nativeLoggingHook: (text, level) => level > WARNING && lost.push(text),
  requestAnimationFrame: (step) => setTimeout(() => step(Date.now()), 16),
  cancelAnimationFrame: (id) => clearTimeout(id),
  HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
  RN$Bridgeless: true,
  RN$registerCallableModule: (name, part) => void (partsOfScript[name] = part),
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  __nativeComponentRegistry__hasComponent: () => true,
  // Animations of the other library run on a second thread. There is none, and in a unit test,
  // which this claims to be, the library does without.
  jest: {},
  __workletsModuleProxy: anything,
});

module.exports = { callScript, noted, openLink };
