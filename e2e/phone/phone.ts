import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, runInContext } from 'node:vm';

import { test as base, expect } from '../app';

export { expect };

type System = 'android' | 'ios';
type Node = { name: string };
type NativeSide = {
  /** What the app asked of the phone: "Module.function" and what was sent along. */
  calls: [string, ...any[]][];
  /** What went wrong without a word on the screen. */
  lost: string[];
  call: (module: string, name: string, ...sent: unknown[]) => void;
  tell: (module: string, event: string, payload: unknown) => void;
  find: (label: string) => Node[];
  press: (node: Node) => Promise<void>;
  type: (node: Node, text: string) => void;
};

/** The names that the native source of Expo's packages gives to its functions, classes and props. */
function readExpoModules(system: System) {
  const found: Record<string, { functions: string[]; classes: string[]; props: string[] }> = {};
  for (const name of readdirSync('node_modules').filter((folder) => folder.startsWith('expo'))) {
    const files = readdirSync(join('node_modules', name), { recursive: true, encoding: 'utf8' });
    for (const file of files) {
      if (!file.startsWith(system) || !/\.(kt|swift)$/.test(file)) continue;
      const source = readFileSync(join('node_modules', name, file), 'utf8');
      const module = source.match(/\bName\("(\w+)"\)/)?.[1];
      const names = (kind: string) =>
        [...source.matchAll(new RegExp(`\\b${kind}(?:<[^(]*>)?\\(\\s*"?(\\w+)`, 'g'))].map(
          (m) => m[1],
        );
      if (!module) continue;
      found[module] = {
        functions: names('(?:Async)?Function'),
        classes: names('Class'),
        props: names('Prop'),
      };
    }
  }
  return found;
}

/** The app as built for a phone, in an engine of its own, on a native side that only pretends. */
export class Phone {
  readonly native: NativeSide;

  constructor(system: System, server: string) {
    const ask = async (method: string, url: string, headers: object, body?: string) => {
      // Built without settings, the app asks the standard place.
      const address = url.replace('http://localhost:4100', server);
      if (!address.startsWith(server)) throw new Error(`${url} lies outside.`);
      const reply = await fetch(address, {
        method,
        headers: { ...headers },
        body: body || undefined,
      });
      return { status: reply.status, text: await reply.text() };
    };
    const world = createContext({
      ...{ os: system, expoModules: readExpoModules(system), ask, TextEncoder },
      ...{ setTimeout, clearTimeout, setInterval, clearInterval },
    });
    const folder = `dist/trial/_expo/static/js/${system}`;
    const script = readdirSync(folder).find((file) => file.endsWith('.js'))!;
    for (const file of ['e2e/phone/nativeSide.js', join(folder, script)]) {
      runInContext(readFileSync(file, 'utf8'), world, { filename: file });
    }
    this.native = world.phone;
    if (this.native.lost.length > 0) throw new Error(this.native.lost.join('\n'));
    this.native.call('AppRegistry', 'runApplication', 'main', { rootTag: 1, fabric: true });
  }

  /** Whatever goes wrong below the screen ends the wait, too. */
  async see(label: string, timeout = 10_000) {
    const look = () => this.native.lost[0] ?? this.native.find(label).length > 0;
    await expect.poll(look, { message: label, timeout }).toBe(true);
    return this.native.find(label).at(-1)!;
  }
  gone = (label: string) => expect.poll(() => this.native.find(label).length, label).toBe(0);
  press = async (label: string) => this.native.press(await this.see(label));
  async type(label: string, text: string) {
    await this.see(label);
    // Its name stands beside the field, too.
    const field = this.native.find(label).find(({ name }) => name.includes('TextInput'));
    this.native.type(field!, text);
  }

  /** A row that is just being drawn anew misses the touch. */
  openTo = (label: string, shown: string) =>
    expect(async () => {
      await this.press(label);
      await this.see(shown, 1000);
    }).toPass({ timeout: 15_000 });
}

/** No browser takes part. */
export const test = base.extend({
  // eslint-disable-next-line no-empty-pattern -- the runner reads the pattern
  quietConsole: async ({}, provide) => provide(),
});
