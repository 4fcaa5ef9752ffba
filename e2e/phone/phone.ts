import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { createContext, runInContext, Script, type Context } from 'node:vm';

import { test as base, expect } from '../app';

export { expect };

type System = 'android' | 'ios';
type Node = { name: string };
/** What `native/phone.js` offers. */
type NativeSide = {
  /** What the app asked of the phone: "Module.function" and what was sent along. */
  calls: [string, ...any[]][];
  /** What went wrong without a word on the screen. */
  lost: string[];
  start: () => void;
  closeWindow: () => void;
  switchTo: (appState: 'active' | 'inactive' | 'background') => void;
  sendEvent: (module: string, event: string, payload: unknown) => void;
  openLink: (address: string) => void;
  endWebPages: () => void;
  goBack: () => void;
  find: (label: string) => Node[];
  press: (node: Node) => Promise<void>;
  type: (field: Node, text: string) => void;
};

/** The names that the native source of Expo's packages gives to its functions, classes and props. */
function readExpoModules(system: System) {
  const found: Record<string, { functions: string[]; classes: string[]; props: string[] }> = {};
  for (const name of readdirSync('node_modules').filter((folder) => folder.startsWith('expo'))) {
    const files = readdirSync(join('node_modules', name), { recursive: true, encoding: 'utf8' });
    for (const file of files) {
      if (!file.startsWith(system) || !/\.(kt|swift)$/.test(file)) continue;
      const source = readFileSync(join('node_modules', name, file), 'utf8');
      const module = source.match(/\b(?:Name\(|moduleName = )"(\w+)"/)?.[1];
      if (!module) continue;
      const namesOf = (kind: string) => {
        const written = new RegExp(`\\b${kind}(?:<[^(]*>)?\\(\\s*"?(\\w+)`, 'g');
        return Array.from(source.matchAll(written), ([, name]) => name);
      };
      found[module] = {
        functions: namesOf('(?:Async)?Function'),
        classes: namesOf('Class'),
        props: namesOf('Prop'),
      };
    }
  }
  return found;
}

/** A part of a form: a text, or a file of the phone by its address. */
type Part = { fieldName: string; string?: string; name: string };

/** The same photo stands in for every file. */
function formOf(parts: Part[]) {
  const form = new FormData();
  for (const { fieldName, string, name } of parts) {
    form.append(fieldName, string ?? new File(['\xff\xd8 photo'], name));
  }
  return form;
}

/** Sends the app's requests to the local server, and nowhere else. */
const askerOf =
  (server: string) =>
  async (method: string, url: string, headers: object, body?: string | Part[]) => {
    // The trial apps are built with this address.
    const address = url.replace('http://localhost:4100', server);
    if (!address.startsWith(server)) throw new Error(`${url} lies outside.`);
    const reply = await fetch(address, {
      method,
      headers: { ...headers },
      body: Array.isArray(body) ? formOf(body) : body || undefined,
    });
    return { status: reply.status, text: await reply.text() };
  };

/** Read once for all phones of a worker. */
const once = <Found>(read: (system: System) => Found) => {
  const found = new Map<System, Found>();
  return (system: System) => found.get(system) ?? found.set(system, read(system)).get(system)!;
};

const expoModulesOf = once(readExpoModules);

const appFor = once((system) => {
  const folder = `dist/trial/_expo/static/js/${system}`;
  const file = readdirSync(folder).find((name) => name.endsWith('.js'))!;
  return new Script(readFileSync(join(folder, file), 'utf8'), { filename: join(folder, file) });
});

/** The phone's clocks. They stop with it: a step that was still due would keep the whole app in memory. */
function clocks() {
  const running = new Set<NodeJS.Timeout>();
  const stop = (timer?: NodeJS.Timeout) => {
    clearTimeout(timer);
    running.delete(timer!);
  };
  return {
    stopAll: () => running.forEach(stop),
    functions: {
      setTimeout(step: (...sent: unknown[]) => void, milliseconds?: number, ...sent: unknown[]) {
        const timer = setTimeout(() => {
          running.delete(timer);
          step(...sent);
        }, milliseconds);
        running.add(timer);
        return timer;
      },
      setInterval(...given: Parameters<typeof setInterval>) {
        const timer = setInterval(...given);
        running.add(timer);
        return timer;
      },
      clearTimeout: stop,
      clearInterval: stop,
    },
  };
}

/** Loads a module of `native/` into the world of the app. */
function loadNative(world: Context): NativeSide {
  const loaded: Record<string, { exports: unknown }> = {};
  const load = (name: string) => {
    if (!loaded[name]) {
      const filename = join('e2e/phone/native', `${name}.js`);
      const source = `(function (module, require) {${readFileSync(filename, 'utf8')}\n})`;
      loaded[name] = { exports: {} };
      runInContext(source, world, { filename })(loaded[name], load);
    }
    return loaded[name].exports;
  };
  return load('./phone') as NativeSide;
}

/** Those of the journey. */
const phones = new Set<Phone>();

/** What the phone keeps while the app doesn't run. */
const emptyPhone = {
  texts: {} as Record<string, string>,
  secrets: {} as Record<string, string>,
  /** What the camera has taken, by address, and when. */
  taken: {} as Record<string, number>,
  hasCamera: false,
  hasPicker: true,
};

/** The app as built for a phone, in an engine of its own, on a native side that only pretends. */
export class Phone {
  readonly native: NativeSide;
  /** The battery is empty. */
  readonly turnOff: () => void;

  /** A link can start it. */
  constructor(
    private readonly system: System,
    private readonly server: string,
    startLink?: string,
    readonly kept = structuredClone(emptyPhone),
  ) {
    const { functions, stopAll } = clocks();
    this.turnOff = stopAll;
    phones.add(this);
    const world = createContext({
      os: system,
      kept,
      startLink,
      expoModules: expoModulesOf(system),
      ask: askerOf(server),
      ...{ TextEncoder, atob, btoa },
      ...functions,
    });
    this.native = loadNative(world);
    appFor(system).runInContext(world);
    if (this.native.lost.length > 0) throw new Error(this.native.lost.join('\n'));
    this.native.start();
  }

  /** The app as it starts once the phone has ended it. */
  startAnew() {
    this.turnOff();
    return new Phone(this.system, this.server, undefined, structuredClone(this.kept));
  }

  /** What the app asked of the phone, by name. */
  asked = () => this.native.calls.map(([name]) => name);

  /** Whatever goes wrong below the screen ends the wait, too. */
  async see(label: string, timeout = 10_000) {
    const look = () => this.native.lost[0] ?? this.native.find(label).length > 0;
    await expect.poll(look, { message: label, timeout, intervals: [50] }).toBe(true);
    return this.native.find(label).at(-1)!;
  }

  gone = (label: string) =>
    expect.poll(() => this.native.find(label).length, { message: label, intervals: [20] }).toBe(0);

  press = async (label: string) => this.native.press(await this.see(label));

  /** Right after another press in the same place, the app would take it for a double tap. */
  async pressLater(label: string) {
    await pause(500);
    await this.press(label);
  }

  async type(label: string, text: string) {
    await this.see(label);
    // Its name stands beside the field, too. Pages that lie below may have one like it.
    const field = this.native.find(label).findLast(({ name }) => name.includes('TextInput'));
    this.native.type(field!, text);
  }

  /**
   * A row that is just being drawn anew misses the touch. So people press again, unless it has gone or
   * what they wait for has come: then the first press was just slow.
   */
  async openTo(label: string, shown: string) {
    await this.press(label);
    await expect(async () => {
      await this.see(shown, 1000).catch(async (failure) => {
        const missed = this.native.find(label).at(-1);
        if (missed && this.native.find(shown).length === 0) await this.native.press(missed);
        throw failure;
      });
    }).toPass({ timeout: 15_000 });
  }
}

/** No browser takes part. */
export const test = base.extend({
  // eslint-disable-next-line no-empty-pattern -- the runner reads the pattern
  quietConsole: async ({}, provide) => {
    await provide();
    phones.forEach((phone) => phone.turnOff());
    phones.clear();
  },
});
