/** Expo's modules, each with just the functions, classes and props that its native source has. */
/* global os, expoModules, ask, kept */
const { noted } = require('./modules');
const { fonts, lost } = require('./notes');
const { closePicker } = require('./windows');

class Emitter {
  listeners = {};
  addListener(event, listener) {
    (this.listeners[event] ??= new Set()).add(listener);
    return { remove: () => this.listeners[event].delete(listener) };
  }
  emit(event, payload) {
    this.listeners[event]?.forEach((listener) => listener(payload));
  }
  removeListeners() {}
  release() {}
}

class NativeResponse extends Emitter {
  _rawHeaders = [];
  get status() {
    return this.reply.status;
  }
  async text() {
    return this.reply.text;
  }
}
class NativeRequest extends Emitter {
  constructor(response) {
    super();
    this.response = response;
  }
  async start(url, { method, headers }, body) {
    this.response.reply = await ask(method, url, Object.fromEntries(headers), body);
  }
  /** Comes for each request whose time is up, also when the answer has long been there. */
  cancel() {}
}
class StoredFile extends Emitter {
  constructor(uri) {
    super();
    this.uri = uri;
  }
  validatePath() {}
  exists = true;
  size = 1;
  get modificationTime() {
    return taken[this.uri];
  }
  async bytes() {}
  write() {}
}
class Folder extends StoredFile {
  listAsRecords() {
    return Object.keys(taken).map((uri) => ({ uri, isDirectory: false }));
  }
  create() {}
  delete() {}
  createFile(name) {
    return { uri: `${this.uri}/${name}` };
  }
}
class UploadTask extends Emitter {
  start = noted('UploadTask', 'start', async (url, file, { httpMethod, headers }) => {
    const { status, text } = await ask(httpMethod, url, headers, `the bytes of ${file.uri}`);
    return { status, body: text, headers: {} };
  });
}
class Player extends Emitter {
  play = noted('Player', 'play', () => this.emit('playbackStatusUpdate', { playing: true }));
  pause = noted('Player', 'pause', () => this.emit('playbackStatusUpdate', { playing: false }));
  async seekTo() {}
  remove() {}
}

class Video extends Player {
  audioMixingMode = os === 'ios' ? 'doNotMix' : 'auto';
  play = noted('Player', 'play', () => {
    if (this.audioMixingMode === 'doNotMix') lost.push('A video ends music, even when it is muted');
  });
}

/** It belongs to somebody with one friend. */
class Contact extends Emitter {
  static getAllDetails = async () => [
    { id: '1', givenName: 'Zoe', phones: [{ number: '555 0142' }, { number: '555 0143' }] },
    { id: '2', givenName: null, phones: [{ number: '555 0100' }] },
  ];
}

/** An iPhone turns its own kind of photo into one that everybody can see. */
const photo =
  os === 'ios'
    ? { uri: 'file:///photo.jpg', fileName: 'photo.jpg', mimeType: 'image/jpeg' }
    : { uri: 'file:///photo.jpeg', fileName: 'photo.heic', mimeType: 'image/heic' };
const picture = { saveAsync: async ({ format }) => ({ uri: `file:///saved.${format}` }) };

const { secrets, taken } = kept;
/** What they answer; a function that isn't described answers with nothing. */
const functions = {
  ExpoAsset: { downloadAsync: async (address) => address },
  ExpoCrypto: { randomUUID: () => globalThis.expo.uuidv4() },
  ExpoFontLoader: {
    getLoadedFonts: () => [...fonts],
    // Its file is copied first.
    loadAsync: (name) => new Promise((end) => setTimeout(end, 100)).then(() => fonts.add(name)),
  },
  ExpoImageManipulator: { manipulate: () => ({ renderAsync: async () => picture }) },
  ExponentImagePicker: {
    requestCameraPermissionsAsync: async () => ({ granted: kept.hasCamera }),
    // An Android phone lets the camera write here. This one ends the app before it can look.
    launchCameraAsync: () =>
      new Promise(() => (taken['file:///cache/ImagePicker/1.jpeg'] = Date.now() + 1)),
    requestMediaLibraryPermissionsAsync: async () => ({ granted: true }),
    async launchImageLibraryAsync() {
      if (!kept.hasPicker) throw new Error('Nothing can be picked.');
      closePicker();
      return { assets: [photo] };
    },
  },
  ExpoContactsNext: { requestPermissionsAsync: async () => ({ granted: true }) },
  ExpoNetwork: {
    getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }),
  },
  FileSystem: {
    downloadFileAsync: async (address, file) => {
      const { status } = await ask('GET', address, {});
      if (status !== 200) throw new Error(`${address} can't be had.`);
      return file.uri;
    },
    pickDirectoryAsync: async (start) => {
      if (!start) throw new Error('Nobody may choose the folder where the question begins.');
      return new Folder(start);
    },
  },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  ExpoPushTokenManager: { getDevicePushTokenAsync: async () => `token of ${os}` },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key) => secrets[key] ?? null,
    setValueWithKeyAsync: async (value, key) => void (secrets[key] = value),
    deleteValueWithKeyAsync: async (key) => void delete secrets[key],
  },
};
const classes = {
  ExpoAudio: { AudioPlayer: Player },
  // It was built with an id for Facebook, and without one for Google and Apple.
  ExponentConstants: { manifest: { extra: { hasFacebook: true } } },
  // An iPhone has another name for it.
  ExpoContactsNext: { Contact, ContactNext: Contact },
  ExpoFetchModule: { NativeRequest, NativeResponse },
  FileSystem: {
    cacheDirectory: 'file:///cache',
    FileSystemDirectory: Folder,
    FileSystemFile: StoredFile,
    FileSystemUploadTask: UploadTask,
  },
  ExpoVideo: { VideoPlayer: Video },
};

function moduleNamed(module) {
  const source = expoModules[module];
  if (!source) return undefined;
  const members = { __expo_module_name__: module, ViewPrototypes: {} };
  source.functions.forEach((name) => {
    members[name] = noted(module, name, functions[module]?.[name]);
  });
  source.classes.forEach((name) => (members[name] = class extends Emitter {}));
  return Object.assign(new Emitter(), members, classes[module]);
}

const found = {};
let lastId = 0;
globalThis.expo = {
  EventEmitter: Emitter,
  NativeModule: Emitter,
  SharedObject: Emitter,
  SharedRef: Emitter,
  modules: new Proxy({}, { get: (_target, name) => (found[name] ??= moduleNamed(name)) }),
  uuidv4: () => String((lastId += 1)),
  getViewConfig: (module) => ({
    validAttributes: Object.fromEntries(expoModules[module].props.map((name) => [name, true])),
    directEventTypes: {},
  }),
};

/** Sends the app an event of one of these modules. */
module.exports = (module, event, payload) => globalThis.expo.modules[module].emit(event, payload);
