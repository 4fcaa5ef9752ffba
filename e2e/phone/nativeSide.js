/* global os, expoModules, ask */

/**
 * What lies below the app's script on a phone, as thin as can be: it draws a tree of nodes, keeps
 * texts, sends requests, and remembers in `calls` what else was asked of it. A module that no one
 * describes here answers every call with nothing. It runs in the same world as the script.
 */
const phone = { calls: [], lost: [], tree: [] };
const absent =
  /^(Expo(Go|Updates)|EXDevLauncher|NativePerformanceCxx|NativeUnimoduleProxy|PlatformLocalStorage)$|^RNC_/;
const quiet = /Animated|FeatureFlags|Microtasks|NativeDOM/;

const everyone = (answer) => new Proxy({}, { get: () => answer, has: () => true });
const anything = new Proxy(function () {}, {
  get: (_target, name) => (name === Symbol.toPrimitive ? () => 0 : anything),
  apply: () => ({}),
});

// Windows. An iPhone opens one above another, never two side by side, and none while one still
// fades away. One that has to go before the one above it has gone stays, unseen, and takes all touches.
const FADES = 400;
const windows = new Map();

function arrangeWindows() {
  const drawn = find((node) => node.name === 'RCTModalHostView');
  const inWay = ({ below, from }) => (from ? below : undefined);
  const stands = (one, below) => inWay(one) === below && one.until > Date.now();
  const isMeantToShow = (node) => node && node.props.visible !== false;

  windows.forEach((one, tag) => {
    const node = drawn.find((other) => other.tag === tag);
    if (one.until !== Infinity || isMeantToShow(node)) return;
    if ([...windows.values()].some((other) => stands(other, tag))) {
      phone.lost.push(`"${one.text}" takes every touch: it had to go before the window above it`);
    }
    const fades = (node?.props.animationType ?? 'none') !== 'none';
    one.until = Date.now() + (fades ? FADES : 0);
    if (node) setTimeout(() => phone.dispatch(node.handle, 'topDismiss', {}), fades ? FADES : 0);
  });
  drawn.filter(isMeantToShow).forEach((node) => {
    if (windows.get(node.tag)?.until === Infinity) return;
    const below = node.path.findLast(({ name }) => name === 'RCTModalHostView')?.tag ?? 0;
    const text = textOf(node).slice(0, 40);
    if ([...windows.values()].some((other) => stands(other, below))) {
      phone.lost.push(`"${text}" does not open: the window before it has not gone`);
    }
    windows.set(node.tag, { below, text, from: true, until: Infinity });
  });
}

// Drawing

const measured = { x: 0, y: 0, width: 390, height: 400 };
const told = new Set();
const copy = (node, props, children) => ({
  ...node,
  props: { ...node.props, ...props },
  children: [...children],
});

function find(fits, nodes = phone.tree, path = [], found = []) {
  nodes.forEach((node) => {
    node.path = path;
    if (fits(node)) found.push(node);
    find(fits, node.children, [...path, node], found);
  });
  return found;
}
const textOf = (node) =>
  node.name === 'RCTRawText' ? node.props.text : node.children.map(textOf).join('');

function draw(tree) {
  phone.tree = tree;
  const report = (names, event, payload) =>
    find(names)
      .filter(({ tag }) => !told.has(event + tag))
      .forEach(({ tag, handle }) => {
        told.add(event + tag);
        setTimeout(() => phone.dispatch(handle, event, payload));
      });
  const insets = { top: 47, right: 0, bottom: 34, left: 0 };
  report(({ name }) => name === 'RNCSafeAreaProvider', 'topInsetsChange', {
    insets,
    frame: measured,
  });
  report(({ props }) => props.onLayout, 'topLayout', { layout: measured });
  if (os === 'ios') arrangeWindows();
}

globalThis.nativeFabricUIManager = {
  ...{ unstable_DefaultEventPriority: 32, unstable_DiscreteEventPriority: 2 },
  unstable_getCurrentEventPriority: () => 32,
  createNode: (tag, name, _root, props, handle) => ({
    ...{ tag, name, handle },
    props: props ?? {},
    children: [],
  }),
  cloneNode: (node) => copy(node, {}, node.children),
  cloneNodeWithNewChildren: (node, children = []) => copy(node, {}, children),
  cloneNodeWithNewProps: (node, props) => copy(node, props, node.children),
  cloneNodeWithNewChildrenAndProps: (node, props) => copy(node, props, []),
  createChildSet: () => [],
  appendChild: (parent, child) => void parent.children.push(child),
  appendChildToSet: (set, child) => void set.push(child),
  completeRoot: (_root, tree) => draw(tree),
  registerEventHandler: (dispatch) => (phone.dispatch = dispatch),
  measure: (_node, answer) => answer(0, 0, 390, 400, 0, 0),
  measureInWindow: (_node, answer) => answer(0, 0, 390, 400),
  measureLayout: (_node, _other, _fail, answer) => answer(0, 0, 390, 400),
  getBoundingClientRect: () => [0, 0, 390, 400],
  ...Object.fromEntries(
    ['setNativeProps', 'dispatchCommand', 'sendAccessibilityEvent', 'setIsJSResponder'].map(
      (name) => [name, () => {}],
    ),
  ),
};

// Modules of React Native and of its libraries

const kept = {};
const moves = new Map();
const animations = {
  startAnimatingNode(id, _node, { frames, iterations }, end) {
    if (iterations === -1) return;
    moves.set(id, end);
    const length = (frames?.length ?? 24) * 16;
    setTimeout(() => moves.delete(id) && end({ finished: true }), length);
  },
  stopAnimation: (id) => moves.get(id)?.({ finished: !moves.delete(id) }),
};
const screen = { width: 390, height: 844, scale: 3, fontScale: 1 };
const constants = {
  PlatformConstants: { reactNativeVersion: { major: 0, minor: 85, patch: 3 }, osVersion: '18' },
  DeviceInfo: { Dimensions: { window: screen, screen } },
  AppState: { initialAppState: 'active' },
  SourceCode: { scriptURL: os === 'ios' ? 'file:///app/main.jsbundle' : 'assets://index.bundle' },
};
if (os === 'android') {
  const pixels = { ...screen, densityDpi: 480 };
  constants.DeviceInfo.Dimensions = { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
}
const emit = (event, payload) => phone.call('RCTDeviceEventEmitter', 'emit', event, payload);
const answers = {
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,
  NativeDOMCxx: { linkRootNode: () => ({ children: [], props: {} }) },
  NativeMicrotasksCxx: { queueMicrotask: (step) => void Promise.resolve().then(step) },
  NativeReactNativeFeatureFlagsCxx: everyone(() => false),
  RNCAsyncStorage: {
    multiGet: (keys, answer) =>
      answer(
        null,
        keys.map((key) => [key, kept[key] ?? null]),
      ),
    multiSet: (rows, answer) => answer(null, Object.assign(kept, Object.fromEntries(rows))),
    multiRemove: (keys, answer) =>
      answer(
        null,
        keys.forEach((key) => delete kept[key]),
      ),
  },
  Networking: {
    async sendRequest(...sent) {
      const query = { method: sent[0], url: sent[1], id: sent[2], body: sent[4] };
      if (os === 'ios')
        Object.assign(query, sent[0], { id: phone.calls.length, body: sent[0].data });
      if (os === 'ios') sent[1](query.id);
      const headers = Object.fromEntries(os === 'ios' ? Object.entries(sent[0].headers) : sent[3]);
      const { status, text } = await ask(query.method, query.url, headers, query.body.string);
      emit('didReceiveNetworkResponse', [query.id, status, {}, query.url]);
      emit('didReceiveNetworkData', [query.id, text]);
      emit('didCompleteNetworkResponse', [query.id, null]);
    },
  },
};

const remembered =
  (module, name, answer) =>
  (...sent) => {
    if (!quiet.test(module)) phone.calls.push([`${module}.${name}`, ...sent]);
    return answer?.(...sent);
  };
const made = {};
const moduleNamed = (module) => {
  if (absent.test(module)) return null;
  const members = {};
  const member = (name) => {
    if (name === 'getConstants') return () => constants[module] ?? {};
    return remembered(module, name, answers[module]?.[name] ?? (async () => {}));
  };
  return (made[module] ??= new Proxy(members, {
    get: (_target, name) =>
      typeof name === 'symbol' || name === 'then' ? undefined : (members[name] ??= member(name)),
  }));
};

function schedule(_priority, work) {
  const task = { work };
  const run = () => {
    const rest = task.work?.(false);
    if (typeof rest === 'function') setTimeout(run, void (task.work = rest));
  };
  setTimeout(run);
  return task;
}
const scheduler = {
  ...{ unstable_ImmediatePriority: 1, unstable_UserBlockingPriority: 2 },
  ...{ unstable_NormalPriority: 3, unstable_LowPriority: 4, unstable_IdlePriority: 5 },
  unstable_scheduleCallback: schedule,
  unstable_cancelCallback: (task) => void (task.work = undefined),
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_now: Date.now,
  unstable_getCurrentPriorityLevel: () => 3,
};

const callable = {};
phone.call = (module, name, ...sent) => callable[module]()[name](...sent);
Object.assign(globalThis, {
  window: globalThis,
  global: globalThis,
  // The second thread can't be had here: the library then keeps to this one.
  process: { env: { JEST_WORKER_ID: '1' } },
  __workletsModuleProxy: anything,
  nativeRuntimeScheduler: scheduler,
  RN$Bridgeless: true,
  RN$registerCallableModule: (name, module) => (callable[name] = module),
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  __nativeComponentRegistry__hasComponent: () => true,
  HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
  requestAnimationFrame: (step) => setTimeout(() => step(Date.now()), 16),
  cancelAnimationFrame: (id) => clearTimeout(id),
  nativePerformanceNow: Date.now,
  nativeLoggingHook: (text, level) => level > 2 && phone.lost.push(text),
  __turboModuleProxy: moduleNamed,
  nativeModuleProxy: new Proxy({}, { get: (_target, name) => moduleNamed(String(name)) }),
});

// Expo's modules: each with just the functions that its native source has

class Emitter {
  listeners = {};
  addListener(event, listener) {
    (this.listeners[event] ??= new Set()).add(listener);
    return { remove: () => this.listeners[event].delete(listener) };
  }
  emit = (event, payload) => this.listeners[event]?.forEach((listener) => listener(payload));
  removeListeners() {}
  release() {}
}
class Response extends Emitter {
  get status() {
    return this.reply.status;
  }
  _rawHeaders = [];
  text = async () => this.reply.text;
}
class Request extends Emitter {
  constructor(response) {
    super();
    this.response = response;
  }
  async start(url, { method, headers }, body) {
    this.response.reply = await ask(method, url, Object.fromEntries(headers), body);
  }
}
class Player extends Emitter {
  play() {}
  pause() {}
  seekTo = async () => {};
}
const secrets = {};
const expoAnswers = {
  ExpoFetchModule: { NativeRequest: Request, NativeResponse: Response },
  ExpoAudio: { AudioPlayer: Player },
  ExpoVideo: { VideoPlayer: Player },
  ExpoNetwork: {
    getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }),
  },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key) => secrets[key] ?? null,
    setValueWithKeyAsync: async (value, key) => void (secrets[key] = value),
    deleteValueWithKeyAsync: async (key) => void delete secrets[key],
  },
  ExpoPushTokenManager: { getDevicePushTokenAsync: async () => `token of ${os}` },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExpoAsset: { downloadAsync: async (uri) => uri },
};
const expoModule = (module) => {
  const native = expoModules[module];
  if (!native) return undefined;
  const members = native.functions.map((name) => {
    const answer = expoAnswers[module]?.[name] ?? (async () => {});
    return [name, remembered(module, name, answer)];
  });
  const classes = native.classes.map((name) => [name, class extends Emitter {}]);
  return Object.assign(
    new Emitter(),
    { __expo_module_name__: module, ViewPrototypes: {} },
    Object.fromEntries([...classes, ...members]),
    module.match(/Fetch|Audio|Video$/) && expoAnswers[module],
  );
};
const named = {};
globalThis.expo = {
  ...{ EventEmitter: Emitter, NativeModule: Emitter, SharedObject: Emitter, SharedRef: Emitter },
  modules: new Proxy({}, { get: (_target, name) => (named[name] ??= expoModule(name)) }),
  uuidv4: () => `${phone.calls.length}`,
  getViewConfig: (module) => ({
    validAttributes: Object.fromEntries(expoModules[module].props.map((name) => [name, true])),
    directEventTypes: {},
  }),
};

// What a person sees and does

const nameOf = ({ name, props, ...node }) =>
  props.accessibilityLabel ?? (name === 'RCTText' ? textOf(node) : undefined);
const isOpen = ({ path }) =>
  path.every(({ props }) => props.visible !== false && props.display !== 'none');
phone.find = (label) => find((node) => nameOf(node) === label).filter(isOpen);
phone.press = ({ tag, handle }) => {
  const touch = { target: tag, identifier: 0, pageX: 5, pageY: 5, timestamp: Date.now() };
  const event = (touches) => ({
    ...touch,
    touches,
    targetTouches: touches,
    changedTouches: [touch],
  });
  phone.dispatch(handle, 'topTouchStart', event([touch]));
  return new Promise((lifted) =>
    setTimeout(() => lifted(phone.dispatch(handle, 'topTouchEnd', event([]))), 150),
  );
};
phone.type = ({ tag, handle }, text) =>
  phone.dispatch(handle, 'topChange', { target: tag, text, eventCount: 1 });
/** An event of one of Expo's modules. */
phone.tell = (module, event, payload) => globalThis.expo.modules[module].emit(event, payload);
globalThis.phone = phone;
